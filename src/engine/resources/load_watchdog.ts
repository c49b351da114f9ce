// Finds loads that hang: after 75 seconds they have neither finished nor failed. The first one on a page is reported to
// the server.
import { make_request_channel } from '../../battle/server/request_channel.ts';

interface WatchedLoad {
  path: string;
  loading_checks: number;
  fail(): void;
}

const MOST_CHECKS = 75;

const loading_stack = new Set<WatchedLoad>();
const error_sender = make_request_channel();
let was_reported = false;
let timer: ReturnType<typeof setInterval> | undefined;

/** Watches a load, and calls `fail` if it hangs. Returns a function that ends the watch. */
export function watch_load(path: string, fail: () => void): () => void {
  const load: WatchedLoad = { path, loading_checks: 0, fail };
  loading_stack.add(load);
  timer ??= setInterval(check_load, 1000);
  return () => void loading_stack.delete(load);
}

function check_load() {
  for (const load of loading_stack) {
    load.loading_checks++;
    if (load.loading_checks <= MOST_CHECKS) continue;
    loading_stack.delete(load);
    report(load.path);
    load.fail();
  }
  if (loading_stack.size) return;
  clearInterval(timer);
  timer = undefined;
}

function report(path: string) {
  if (was_reported) return;
  was_reported = true;
  const address = new URL(path, document.baseURI).href;
  error_sender.post('save_html_load_error.php', `error_url=${encodeURIComponent(address)}`);
}
