// The viewer's controls: rows of buttons of which one is chosen, and lists.

export function make<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  properties: Partial<HTMLElementTagNameMap[Name]> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Name] {
  const element = Object.assign(document.createElement(name), properties);
  element.append(...children);
  return element;
}

/** Makes a labelled row of buttons in which the chosen one is marked. */
export function choice<Value>(
  label: string,
  options: [text: string, value: Value][],
  chosen: Value,
  choose: (value: Value) => void,
): HTMLElement {
  const buttons = options.map(([text, value]) => {
    const button = make('button', { type: 'button', textContent: text });
    button.ariaPressed = String(value === chosen);
    button.onclick = () => {
      for (const other of buttons) other.ariaPressed = String(other === button);
      choose(value);
    };
    return button;
  });
  return make('fieldset', {}, make('legend', { textContent: label }), ...buttons);
}

export function list(
  label: string,
  options: string[],
  chosen: string,
  choose: (value: string) => void,
): HTMLElement {
  const select = make('select', {}, ...options.map((text) => make('option', { textContent: text })));
  select.value = chosen;
  select.onchange = () => choose(select.value);
  return make('label', {}, label, select);
}
