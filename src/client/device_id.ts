// The device's id, as the app sends it to the servers, or a text that says why there is none.
import { phone } from '../device/phone.ts';
import { config } from './config.ts';

let my_device_uuid = 'not defined yet';
let my_device_uuid_status = 0;

/**
 * Returns the device's id, or the text that says why there is none. A later call only replaces the answer by a better
 * one, so an id stays once it has been found.
 */
export function device_uuid(): string {
  const [status, uuid] = look_up();
  if (status > my_device_uuid_status) {
    my_device_uuid_status = status;
    my_device_uuid = uuid;
  }
  return my_device_uuid;
}

function look_up(): [status: number, uuid: string] {
  const device = phone.info();
  if (!device) return [1, config.device_missing];
  if (device.uuid === undefined) return [2, 'device uuid undefined'];
  if (device.uuid === '') return [3, 'device uuid blank'];
  return [5, device.uuid];
}
