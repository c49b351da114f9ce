// The page's audio output. Browsers allow sound only after the first touch. Phones suspend the output when the app goes
// to the background or a call comes in, so every touch, and the return to the page, wakes it again.

/** The rate of the sound files, in Hz. Converting them to another rate would leave a click at the seam of a loop. */
const SAMPLE_RATE = 48000;

let context: AudioContext | undefined;
let announce: (output: AudioContext) => void;

/** Resolves once the player has touched the page. Where there is no audio, it never resolves. */
export const audio_output: Promise<AudioContext> = new Promise((resolve) => {
  announce = resolve;
});

/** Returns the output if it is running, so that a sound started now is heard now. */
export const sounding_output = (): AudioContext | undefined =>
  context?.state === 'running' ? context : undefined;

function wake() {
  if (context?.state === 'running') return;
  try {
    if (!context) {
      context = new AudioContext({ sampleRate: SAMPLE_RATE });
      announce(context);
    }
    context.resume().catch(() => {});
  } catch {
    // There is no audio device, or the browser has no audio at all: the game stays silent.
  }
}

if (typeof window !== 'undefined') {
  for (const touch of ['mousedown', 'pointerup', 'touchend', 'keydown']) {
    window.addEventListener(touch, wake, { capture: true, passive: true });
  }
  document.addEventListener('visibilitychange', () => {
    if (context && !document.hidden) wake();
  });
  if (navigator.userActivation?.hasBeenActive) wake();
}
