// Tells which turns of the wheel turn a page of the magic book: each step of a mouse wheel, and each swipe on a touchpad.
// A touchpad reports a swipe as many small turns, which begin weakly and fade away long after the finger has left.

const pause = 100; // ms without any turn, after which a new swipe begins
const shortest_swipe = 300; // ms
const clear_rise = 3; // times; the browser may join two turns to one when the page is busy
const quick_move = 0.2; // steps of a wheel in one turn; a finger that moves slowly varies a lot
const full_step = 1;

let last = { time: Number.NEGATIVE_INFINITY, is_forward: false };
let swipe = { began: 0, by_wheel: false, weakest: 0 };

/** Takes the next turn of the wheel, `steps` at `time`. Returns true if it turns a page. */
export function turns_page(steps: number, time: number): boolean {
  const strength = Math.abs(steps);
  const is_forward = steps > 0;
  const goes_on = time - last.time < pause && is_forward === last.is_forward;
  last = { time, is_forward };
  const is_fading = time - swipe.began >= shortest_swipe;
  const pushes_again = is_fading && strength > Math.max(quick_move, clear_rise * swipe.weakest);
  if (!goes_on || pushes_again) {
    swipe = { began: time, by_wheel: !goes_on && strength === full_step, weakest: strength };
    return true;
  }
  swipe.weakest = is_fading ? Math.min(swipe.weakest, strength) : strength;
  return swipe.by_wheel;
}
