// Servers send messages with markup, and a refusal may repeat what the player typed. The shell's page holds
// passwords, tokens and the phone's bridge, so only plain formatting and web links get in.
import { phone } from '../device/phone.ts';

const plain_tags = new Set(['B', 'I', 'U', 'BR']);
const with_content_dropped =
  'script, style, template, noscript, iframe, object, svg, math, title, textarea, select';

export function harmless_markup(markup: string): DocumentFragment {
  // Nothing loads or runs in a parsed document.
  const { body } = new DOMParser().parseFromString(markup, 'text/html');
  for (const dropped of body.querySelectorAll(with_content_dropped)) dropped.remove();
  return copy_harmless(body.childNodes);
}

function copy_harmless(nodes: Iterable<Node>) {
  const copies = document.createDocumentFragment();
  for (const node of nodes) {
    if (node instanceof Text) copies.append(node.data);
    if (!(node instanceof HTMLElement)) continue;
    const element = harmless_element(node);
    element.append(copy_harmless(node.childNodes));
    copies.append(element);
  }
  return copies;
}

/** An empty fragment stands for an element that only its text outlives. */
function harmless_element(element: HTMLElement): HTMLElement | DocumentFragment {
  if (plain_tags.has(element.tagName)) return document.createElement(element.tagName);
  if (/^https?:/i.test(element.getAttribute('href') ?? ''))
    return outside_link(element.getAttribute('href')!);
  const colour = element instanceof HTMLFontElement ? element.color : element.style.color;
  if (!colour || !/^(FONT|SPAN)$/.test(element.tagName)) return document.createDocumentFragment();
  const coloured = document.createElement('span');
  coloured.style.color = colour;
  return coloured;
}

/** The app's own page must not leave. */
function outside_link(href: string) {
  const link = document.createElement('a');
  link.href = href;
  link.addEventListener('click', (event) => {
    event.preventDefault();
    phone.open_outside(href);
  });
  return link;
}
