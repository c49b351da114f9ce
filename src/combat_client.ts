// The entry point of the combat client. It exports everything that the app's shell and the battle pages use.
import { fill_operations } from './combat_client/fill_operations.ts';
import { watch_window } from './field/window_events.ts';

export { host_page } from './battle/host_page.ts';
export { fastloadmy2 } from './battle/server/side_requests.ts';
export { reset_combat_data } from './battle/start/reset_combat_data.ts';
export { prepare_battle, prepare_renderer, request_army_files } from './combat_client/files_ahead.ts';
export { show_pole } from './combat_client/show_pole.ts';
export { preload_music, stop_music } from './engine/sound/music.ts';
export { resize_start } from './field/layout/layout.ts';

fill_operations();
watch_window();
if (import.meta.env.DEV) void import('./combat_client/console.ts');
