// Handlers of the window's own events.
import { operations } from '../battle/operations.ts';
import { resize_start } from './layout/layout.ts';

/** Keeps a touch from scrolling the page away. The event goes on, so the chat and other lists still scroll. */
export function preventDefault(event: TouchEvent): void {
  if (event.changedTouches.length) window.scrollTo(0, 0);
}

function window_changed(): void {
  operations.kdv_client_change_meta?.();
  resize_start();
}

/**
 * Suppresses the browser's context menu, because a long press and the right button have meanings of their own here.
 * Text fields keep it for pasting.
 */
function refuse_menu(event: Event): void {
  if (!(event.target as Element).closest?.('input, textarea')) event.preventDefault();
}

/** Listens to the window and the page; calling it again adds nothing. */
export function watch_window(): void {
  window.addEventListener('resize', window_changed);
  window.addEventListener('orientationchange', window_changed);
  document.addEventListener('contextmenu', refuse_menu);
  document.body.addEventListener('touchmove', preventDefault, { passive: true });
}
