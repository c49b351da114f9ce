// The texts on the shell's pages, by element id, in Russian and English. They may hold markup.

/** Russian first, English second: the index is `client_lang`. */
export type LocalisationTable = Record<string, [russian: string, english: string]>;

/** Main menu, connection error and settings. */
export const client_loc_replace_main = {
  client_main_create_div1: ['Создать', 'Create'],
  client_main_create_div2: ['Персонажа', 'character'],
  client_main_cont_div1: ['Продолжить', 'Continue'],
  client_main_cont_div2: ['игру', 'game'],
  client_main_error_div1: ['Ошибка соединения', 'Connection error'],
  client_main_error_div2: ['Нажмите, чтобы', 'Touch it'],
  client_main_error_div3: ['повторить попытку', 'to continue'],
  client_main_language_div: ['Язык', 'Language'],
  client_main_full_scr_div: ['Полный экран', 'Full screen'],
  client_main_battery_saver_div: ['Энергосбережение', 'Battery saver'],
  client_change_account_div2: ['Сменить аккаунт', 'Switch account'],
} satisfies LocalisationTable;

/** Login. The texts of `login_name` and `login_password` are placeholders. */
export const client_loc_replace_login = {
  client_login_div: ['Вход', 'Login'],
  client_restore_div: ['Восстановить пароль', 'Restore password'],
  client_google_login_div: ['Google вход', 'Google login'],
  login_name: ['Имя персонажа', 'Nickname'],
  login_password: ['Пароль в игре', 'Password'],
  login_code_message: ['Введите символы с картинки', 'Enter characters from the image'],
  client_change_account_div: ['Сменить аккаунт', 'Switch account'],
  client_add_account_div: ['Добавить аккаунт', 'Add account'],
} satisfies LocalisationTable;

/** Registration. The link to the rules is part of these texts, so it exists only once they are in the page. */
export const client_loc_replace_register = {
  client_step1_span: ['Шаг 1. ', 'Step 1. '],
  client_step2_span: ['Шаг 2. ', 'Step 2. '],
  client_step3_span: ['Шаг 3. ', 'Step 3. '],
  client_choose_faction_span: ['Выберите фракцию за которую будете играть. ', 'Please, choose your faction'],
  client_faction_comment_span: ['фракцию можно сменить в процессе игры', 'faction could be change later'],
  client_faction1_div: ['Рыцари', 'Knights'],
  client_faction2_div: ['Некроманты', 'Necromancers'],
  client_faction3_div: ['Маги', 'Wizards'],
  client_faction4_div: ['Эльфы', 'Elves'],
  client_faction5_div: ['Варвары', 'Barbarians'],
  client_faction6_div: ['Тёмные эльфы', 'Dark elves'],
  client_faction7_div: ['Демоны', 'Demons'],
  client_faction8_div: ['Гномы', 'Dwarves'],
  client_faction9_div: ['Степные варвары', 'Tribals'],
  client_faction10_div: ['Фараоны', 'Pharaohs'],
  client_choose_cs_span: ['Выберите пол вашего Героя!', 'Choose the gender of your character!'],
  client_male_div: ['Мужской', 'Male'],
  client_female_div: ['Женский', 'Female'],
  btn_back: ['Назад', 'Back'],
  btn_next: ['Далее', 'Next'],
  client_enter_name_span: ['Введите имя персонажа.', 'Enter nickname of character'],
  client_name_comment_span: [
    'Нажимая на кнопку «Начать играть», Вы обязуетесь соблюдать <span id="kdv_game_rules"><u>Правила игры</u></span>.',
    'By pressing on the "Play" button, you agree to comply with the <span id="kdv_game_rules"><u>Game Rules</u></span>.',
  ],
  btn_reg: ['Начать играть', 'Play'],
  btn_back2: ['Назад', 'Back'],
  client_nickname_div: ['Имя персонажа', 'Nickname'],
  nickname: ['Имя персонажа в игре', 'Nickname of character'],
  client_nickname_how_div: [
    'Имя может быть либо целиком из русских букв, либо целиком из английских (смешивать нельзя). Кроме того, доступны цифры, знак подчеркивания, тире, пробел.<br><br>Имя должно быть не длиннее 18-ти символов и не короче 3-х.<br>Имя не может содержать только цифры.<br><br><b>Подсказка:</b><br>В игре зарегистрировано большое количество персонажей. Возможно, Ваше имя уже занято - проявите фантазию, придумайте уникальное имя и Вас никогда ни с кем не спутают.',
    'The nickname can be entirely from English letters. In addition, numbers, underscore, dash, space are available.<br><br>The nickname must be no longer than 18 characters and no shorter than 3.<br>The nickname cannot contain only numbers.<br><br ><b>Hint:</b><br>There are a large number of characters registered in the game. Perhaps your nickname is already taken - show your imagination, come up with a unique nickname and you will never be confused with anyone.',
  ],
} satisfies LocalisationTable;

/** Battle page. It offers six of the ten factions. */
export const client_loc_replace_war = {
  btn_next_Mission: ['Далее', 'Next'],
  client_war_load_div: ['&nbsp;Загрузка боя&nbsp;', '&nbsp;Loading&nbsp;'],
  client_faction_select_text_div: [
    'Ты один прошёл испытание на службе наёмника. Теперь тебе пора раскрыть свою сущность и указать фракцию, к которой ты принадлежишь.',
    "You alone passed the test in the service of a mercenary. Now it's time for you to reveal your essence and indicate the faction to which you belong.",
  ],
  client_factionwar1_div: ['Рыцарь', 'Knight'],
  client_factionwar2_div: ['Некромант', 'Necromancer'],
  client_factionwar3_div: ['Маг', 'Wizard'],
  client_factionwar4_div: ['Эльф', 'Elf'],
  client_factionwar5_div: ['Варвар', 'Barbarian'],
  client_factionwar6_div: ['Тёмный эльф', 'Dark elf'],
  client_factionwar7_div: ['Демон', 'Demon'],
  client_factionwar8_div: ['Гном', 'Dwarf'],
  client_factionwar9_div: ['Степной варвар', 'Tribal'],
  client_factionwar10_div: ['Фараон', 'Pharaoh'],
} satisfies LocalisationTable;
