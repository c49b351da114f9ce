// Makes markup from the servers safe. Other players choose the names in it, and the app's pages hold passwords, tokens
// and the bridge to the phone. So only plain formatting and the game's own pictures are let through.
import { battle } from '../state.ts';

/** The elements that are kept, each with the attributes that it keeps besides its plain styles. */
const kept_attributes: Record<string, string[]> = {
  B: [],
  I: [],
  U: [],
  BR: [],
  CENTER: [],
  P: ['align'],
  DIV: ['align'],
  SPAN: [],
  FONT: ['color', 'size'],
  IMG: ['src', 'width', 'height', 'align', 'alt'],
};
const plain_styles = [
  'color',
  'font-size',
  'font-style',
  'font-weight',
  'text-align',
  'text-decoration-line',
];
const dropped_with_content =
  'script, style, template, noscript, iframe, object, svg, math, title, textarea, select';

type MakeLink = (address: string) => HTMLElement;

/** Returns the safe part of the markup. Without `make_link` only the text of a link is kept. */
export function toSafeMarkup(markup: string, make_link?: MakeLink): DocumentFragment {
  // Nothing loads or runs in a parsed document.
  const { body } = new DOMParser().parseFromString(markup, 'text/html');
  for (const dropped of body.querySelectorAll(dropped_with_content)) dropped.remove();
  return copy_safe(body.childNodes, make_link);
}

function copy_safe(nodes: Iterable<Node>, make_link?: MakeLink): DocumentFragment {
  const copies = document.createDocumentFragment();
  for (const node of nodes) {
    if (node instanceof Text) copies.append(node.data);
    if (!(node instanceof HTMLElement)) continue;
    const copy = copy_element(node, make_link);
    copy.append(copy_safe(node.childNodes, make_link));
    copies.append(copy);
  }
  return copies;
}

/** Copies an element without its content. An empty fragment stands for an element of which only the content is kept. */
function copy_element(element: HTMLElement, make_link?: MakeLink): HTMLElement | DocumentFragment {
  const address = element.getAttribute('href');
  if (make_link && address && /^https?:/i.test(address)) return make_link(address);
  const attributes = kept_attributes[element.tagName];
  if (!attributes || (element instanceof HTMLImageElement && !is_own_picture(element))) {
    return document.createDocumentFragment();
  }
  const copy = document.createElement(element.tagName);
  for (const name of attributes) {
    const value = element.getAttribute(name);
    if (value !== null) copy.setAttribute(name, value);
  }
  for (const name of plain_styles) copy.style.setProperty(name, element.style.getPropertyValue(name));
  return copy;
}

/** Returns whether a picture is the game's own. These lie in a folder `i/`, beside the page or on the content host. */
function is_own_picture(image: HTMLImageElement): boolean {
  const full_address = (address: string) => new URL(address, document.baseURI).href;
  try {
    const address = full_address(image.getAttribute('src') ?? '');
    return ['', battle.dcdn_path].some((path) => address.startsWith(full_address(`${path}i/`)));
  } catch {
    return false;
  }
}
