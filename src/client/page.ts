// Finds and changes the shell's page elements by id. Any of them may be missing and is then skipped.

export const element = <T extends HTMLElement = HTMLElement>(id: string) =>
  document.getElementById(id) as T | null;

export const input_text = (id: string) => element<HTMLInputElement>(id)?.value ?? '';

export function set_input(id: string, text: string) {
  const input = element<HTMLInputElement>(id);
  if (input) input.value = text;
}

export function set_check_box(id: string, checked: boolean) {
  const box = element<HTMLInputElement>(id);
  if (box) box.checked = checked;
}

export function client_hide_element(id: string) {
  const found = element(id);
  if (found) found.hidden = true;
}

export function client_show_element(id: string) {
  const found = element(id);
  if (found) found.hidden = false;
}

export const show_element_if = (id: string, shown: boolean) =>
  shown ? client_show_element(id) : client_hide_element(id);

export const is_shown = (id: string) => element(id)?.hidden === false;

export const on_release = (id: string, handler: (event: MouseEvent) => void) =>
  element(id)?.addEventListener('mouseup', handler);
