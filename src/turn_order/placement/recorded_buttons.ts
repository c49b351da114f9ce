// The buttons that place the army and send it. They record every pointer and touch event, but only the release acts.
import { confirm_ins_event_save, event_source } from '../../battle/page/placement_record.ts';
import { confirm_insert2 } from './confirm_insert2.ts';
import { make_ins_but } from './presets.ts';

export function confirm_ins_event(event: Event): void {
  confirm_ins_event_save(event, event_source.confirmation_button);
  if (event.type === 'mouseup') confirm_insert2();
}

/** Sends the placement of an army that only defends itself. */
export function confirm_ins_event2(event: Event): void {
  confirm_ins_event_save(event, event_source.confirmation_button);
  if (event.type === 'mouseup') confirm_insert2('&defmode=1');
}

/** Places the army by the next preset. */
export function setins_event_save(event: Event): void {
  confirm_ins_event_save(event, event_source.preset_button);
  if (event.type === 'mouseup') make_ins_but();
}
