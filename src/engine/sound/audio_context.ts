// The page's audio output. Browsers let it sound only after a first touch, and phones suspend it when the app goes
// to the background or a call comes in: every touch, and the return to the page, wake it again.

/** That of the sound files: converting them to another rate would leave a click at the seam of a loop. */
const SAMPLE_RATE = 48000;

let context: AudioContext | undefined;
let announce: (output: AudioContext) => void;

/** Comes once the player has touched the page; never where there is no audio. */
export const audio_output: Promise<AudioContext> = new Promise((resolve) => {
  announce = resolve;
});

/** The output, if a sound that starts now is heard now. */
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
    // No audio device, or no audio at all: the game is silent.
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
