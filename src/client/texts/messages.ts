// Messages that the shell itself shows, in Russian and English.
import type { LocalisationTable } from './page_texts.ts';

/** Login, Google sign-in and registration. */
export const client_loc_const_login = {
  client_login_server_error: [
    'Ошибка соединения с сервером. Повторите попытку',
    'Server connection error. Please try again',
  ],
  client_login_nologin_error: ['Введите логин', 'Enter your game login'],
  client_login_nopass_error: ['Введите пароль', 'Enter your game password'],
  client_login_nocode_error: ['Нужно заполнить все поля', 'You should fill all fields'],
  client_login_google_error: ['Ошибка авторизации Google', 'Google authorization error'],
  client_login_error: ['Ошибка авторизации', 'Authorization error'],
  client_login_google_no_players: [
    'Не найден персонаж в аккаунте Google',
    "Character wasn't found in Google account",
  ],
  client_login_google_data_error: ['Ошибка обработки данных', 'Data processing error'],
  client_login_google_unknown_error: ['Неизвестная ошибка #', 'Unknown error #'],
  client_login_google_select_player_error: ['Выберите персонажа', 'Choose your character'],
  client_login_connection_error: ['Ошибка соединения с сервером', 'Server connection error'],
} satisfies LocalisationTable;

/** Name checks of the registration. */
export const client_loc_const_register = {
  min_nick_len: ['Минимальная длина имени 3 символа', 'Minimum nickname length is 3 characters'],
  nick_char_error: ['Имя содержит запрещенный символ', 'Nickname contains a forbidden character'],
  nick_only_digits: [
    'Имя не может состоять только из цифр.',
    'The nickname can not consist only of numbers.',
  ],
  nick_no_cyrrilic: [
    'Нельзя смешивать русские и латинские буквы в имени персонажа.',
    'You can not mix Cyrillic and Latin letters in the name of the character',
  ],
  reg_refused: [
    'Не удалось создать персонажа. Попробуйте ещё раз.',
    'The character could not be created. Please try again.',
  ],
  good_nick: ['Отличное имя! Нажмите "начать играть".', 'Nice nickname! Press "Play".'],
} satisfies LocalisationTable;
