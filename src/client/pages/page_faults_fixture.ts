// Finds what spoils a screen: a text that runs out of its control, a control off the screen or under another one, or one
// too small for a finger, and an arrow for beginners that leaves the screen or covers another control than its own.

const at_once = document.createElement('style');
at_once.textContent = '* { animation: none !important; transition: none !important; }';

/** Without motion, and with the fonts that the page will have. */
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
  // The eye lies in the password's field.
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

/** Where the texts inside an element lie; undefined for one without any. */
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

/** The screen, or for what can be scrolled into view, as wide as what scrolls. */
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
