// Finds layout faults on a screen: text that runs out of its control, controls that leave the screen, overlap or are
// too small for a finger, and arrows for beginners that leave the screen or cover another control than their own.

const at_once = document.createElement('style');
at_once.textContent = '* { animation: none !important; transition: none !important; }';

/** Stops all motion and loads the fonts that the page will have. */
export async function stand_still(): Promise<void> {
  document.head.append(at_once);
  await Promise.all([...document.fonts].map((face) => face.load()));
}

export function page_faults(smallest_control = 48): string[] {
  const found: string[] = [];
  const windows = [...document.querySelectorAll('.over_all, .chat')].filter(is_visible);
  const scope = windows[0] ?? document; // a window covers the controls behind it
  const controls = [...scope.querySelectorAll('button, input:not([type=checkbox]), label')].filter(
    is_visible,
  );
  for (const control of controls) {
    const box = control.getBoundingClientRect();
    const text = text_box(control);
    const smallest = control.classList.contains('tab') ? 44 : smallest_control;
    if (text && !is_inside(text, box)) found.push(`the text of ${control.id} runs out`);
    if (Math.min(box.width, box.height) < smallest) found.push(`${control.id} is too small`);
    if (!is_inside(box, frame_of(control))) found.push(`${control.id} is cut off`);
  }
  const pictures = [...scope.querySelectorAll('#hero_info_kukla')];
  // The eye is left out, because it lies in the password's field.
  const things = [...controls, ...pictures, ...scope.querySelectorAll('.title, .message, .steps')]
    .filter((thing) => is_visible(thing) && thing.id !== 'password_eye')
    .map((thing) => ({
      thing,
      box: [...controls, ...pictures].includes(thing) ? thing.getBoundingClientRect() : text_box(thing),
    }));
  for (const arrow of [...scope.querySelectorAll('[id$="_arrow"]')].filter(is_visible)) {
    const box = arrow.getBoundingClientRect();
    if (!is_inside(box, frame_of(arrow))) found.push(`${arrow.id} is cut off`);
    for (const control of controls) {
      if (!control.contains(arrow) && overlap(box, control.getBoundingClientRect()))
        found.push(`${arrow.id} covers ${control.id}`);
    }
  }
  things.forEach(({ thing, box }, index) => {
    for (const other of things.slice(index + 1)) {
      if (box && other.box && !thing.contains(other.thing) && overlap(box, other.box))
        found.push(`${name(thing)} and ${name(other.thing)} overlap`);
    }
  });
  return found;
}

const name = (thing: Element) => thing.id || thing.className;

const is_visible = (thing: Element) => thing.checkVisibility({ visibilityProperty: true });

/** Returns the box around the texts inside an element, or undefined when it has none. */
function text_box(thing: Element): DOMRect | undefined {
  const range = document.createRange();
  const texts: Node[] = [];
  const walker = document.createTreeWalker(thing, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const { currentNode } = walker;
    const parent = currentNode.parentElement!;
    if (currentNode.textContent?.trim() && is_visible(parent) && !parent.closest('.spoken, .name'))
      texts.push(currentNode);
  }
  if (!texts.length) return undefined;
  range.setStartBefore(texts[0]);
  range.setEndAfter(texts.at(-1)!);
  return range.getBoundingClientRect();
}

/**
 * Returns the area in which a control must lie. This is the screen, or for a control that can be scrolled into view the
 * width of the part that scrolls.
 */
function frame_of(control: Element) {
  const scrolled = control.closest('.win_scroll');
  if (!scrolled) return new DOMRect(0, 0, innerWidth, innerHeight);
  const { left, width } = scrolled.getBoundingClientRect();
  return new DOMRect(left, -1e4, width, 2e4);
}

const is_inside = (inner: DOMRect, outer: DOMRect) =>
  inner.left >= outer.left - 1 &&
  inner.right <= outer.right + 1 &&
  inner.top >= outer.top - 1 &&
  inner.bottom <= outer.bottom + 1;

const overlap = (one: DOMRect, other: DOMRect) =>
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > 1 &&
  Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 1;
