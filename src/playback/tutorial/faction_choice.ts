// The choice at the end of the first tutorial battle: the player's faction, for the second battle and for the
// character.
import { operations } from '../../battle/operations.ts';
import { getURL } from '../../battle/page/navigation.ts';
import { hide_button, is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { shell } from '../../battle/shell_border.ts';

const window_id = 'faction_Select';
const cell_id = 'faction'; // followed by the faction's number
const factions = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/**
 * Shows the window. With `prepare` it is transparent until the next call without `prepare`. A window that the player
 * can already see stays as it is.
 */
export function show_reg_screen(prepare: boolean): void {
  const choice = document.getElementById(window_id);
  if (!choice || (is_visible_element(window_id) && choice.style.opacity === '1')) return;
  choice.style.opacity = prepare ? '0' : '1';
  show_button(window_id);
  for (const faction of factions) {
    document.getElementById(cell_id + faction)?.addEventListener('mouseup', faction_select);
  }
}

function faction_select({ currentTarget }: Event): void {
  const cell = currentTarget as HTMLElement;
  const faction = Number(cell.id.slice(cell_id.length));
  if (shell.kdv_app_client) {
    if (cell.parentElement!.querySelector('.chosen')) return; // its battle is already loading
    cell.classList.add('chosen');
    operations.client_load?.('regwar2', faction);
    hide_button('back_to_game');
  } else getURL(`regbattle.php?stage=1&html5=1&race=${faction}`);
}
