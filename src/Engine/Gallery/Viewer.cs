using System.Globalization;

namespace Inkwell;

/// <summary>Shows one scene or screen by itself: in a window that follows its files, or as a picture. "shop:goPopup" shows that part of the screen.</summary>
static class Viewer
{
    const float WaitBeforePicture = 2.05f;

    public static int Run(string scene, string? picture, string? size, string contentFolder, string bakedFolder)
    {
        var parts = (size ?? "1920x1080").Split('x').Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        var found = true;
        var opened = WindowHost.Run(new WindowOptions { Title = scene, Size = (parts[0], parts[1]) }, () =>
        {
            Assets.Open(bakedFolder, WindowHost.Uploader);
            Figures.Open(Path.Combine(contentFolder, "figures"));
            SceneFiles.Folder = Path.Combine(contentFolder, "scenes");
            SceneFiles.FollowsChanges = true;
            var (file, part) = scene.Split(':') is [var before, var behind] ? (before, behind) : (scene, null);
            if (!SceneFiles.RegisterAll().Contains(file))
            {
                found = SceneFiles.Exists(file);
                Scenes.Register(file, () => SceneFiles.Preview(file, part));
            }
            if (!found)
            {
                Log.Error($"there is neither a scene nor a file '{file}'");
                Engine.Quit();
                return;
            }
            Scenes.LoadNow(file);
            if (picture != null)
            {
                new SceneObject("picture").Add<PictureTimer>().Take(picture, parts[0], parts[1], WaitBeforePicture);
            }
        });
        return opened && found ? 0 : 1;
    }

    sealed class PictureTimer : Component
    {
        public void Take(string path, int width, int height, float wait) =>
            CallIn(wait, () => WindowHost.Screenshot(path, width, height, Engine.Quit));
    }
}
