/*
 * The camera page: one switch and four number fields over the shared DebugMainGameSettings. Fill
 * takes over the map's values, makes the fields from them and then lets Enable lock or free them
 * to match the switch. AddValue gathers the fields in a list, so that Enable reaches them
 * together.
 */
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Debugging.Pages;

public sealed partial class DebugMainGame
{
    sealed class CameraDebugPage(IMainMapCameraDataRepository map) : DebugPage
    {
        /// <summary>The map's own values are taken over once in the life of the program.</summary>
        static bool isInitialized;

        readonly List<CanvasGroup> inputs = [];

        public override string Title => "カメラ";

        protected internal override void Fill()
        {
            // Has to come before the fields, because AddValue writes the settings' present values
            // into them.
            TakeOver();
            AddSwitch("デバッグ機能", Settings.IsCameraDebugEnabled, Enable);
            AddValue("拡縮力", Settings.ZoomPower, value => Settings.ZoomPower = value);
            AddValue("慣性の維持率", Settings.CameraInertiaKeepRatio, value => Settings.CameraInertiaKeepRatio = value);
            AddValue("慣性のタイムスケール", Settings.CameraInertiaTimeScale, value => Settings.CameraInertiaTimeScale = value);
            AddValue("操作の追随率", Settings.CameraTrackingRatio, value => Settings.CameraTrackingRatio = value);
            // Called by hand because the fields exist only now, and the switch's callback runs on
            // a change.
            Enable(Settings.IsCameraDebugEnabled);
        }

        void TakeOver()
        {
            // A page opened later keeps what was typed instead of going back to the map's values.
            // ZoomPower is not taken over and starts from the settings' own 1.
            if (isInitialized) return;
            isInitialized = true;
            (Settings.CameraInertiaKeepRatio, Settings.CameraInertiaTimeScale, Settings.CameraTrackingRatio) = (map.InertiaKeepRatio, map.InertiaTimeScale, map.TrackingRatio);
        }

        /// <summary>What is no number changes nothing.</summary>
        void AddValue(string text, float value, Action<float> set) => inputs.Add(AddInput(text, Numbers.Write(value), typed =>
        {
            if (Numbers.TryRead(typed, out var number)) set(number);
        }));

        void Enable(bool isOn)
        {
            Settings.IsCameraDebugEnabled = isOn;
            foreach (var input in inputs) (input.Interactable, input.Alpha) = (isOn, isOn ? 1 : .5f);
        }
    }
}
