// The fixed texts of the field's status and warning lines and of the yes-or-no dialog.
import type { Words } from './in_language.ts';

export const _CONST_BATTLE_YES: Words = ['Да', 'Yes'];
export const _CONST_BATTLE_NO: Words = ['Нет', 'No'];
export const _CONST_BATTLE_SOUND_QUESTION: Words = [
  '<center>Включить&nbsp;звуки?</center>',
  '<center>Do you want to turn on sound?</center>',
];
export const _CONST_BATTLE_DEFEAT_QUESTION: Words = [
  'Вы уверены, что хотите завершить бой?',
  'Are you sure?',
];
export const _CONST_BATTLE_INSERTION: Words = ['Расстановка войск', 'Place your troops'];
export const _CONST_BATTLE_RESTRICTED: Words = ['Просмотр боя недоступен', 'Battle review is not available'];
export const _CONST_BATTLE_INS_WARNING: Words = [
  'Часть армии не установлена на поле боя!',
  'Some of your troops are not settled!',
];
export const _CONST_BATTLE_ERROR: Words = [
  'Ошибка отправки команды на сервер!\nПовторите попытку',
  'Request Failed. Check your internet connection.',
];
/** Shown while an order waits for an answer that is late. */
export const _CONST_BATTLE_WAITING: Words = ['Ждём ответа сервера…', 'Waiting for the server…'];
/** Shown when the system has taken the graphics memory away and doesn't give it back. */
export const _CONST_BATTLE_GRAPHICS_LOST: Words = [
  'Устройство перестало рисовать бой. Страница загрузится заново.',
  'The device has stopped drawing the battle. The page will be loaded again.',
];
