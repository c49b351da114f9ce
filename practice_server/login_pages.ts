// The site's login pages: the answers to the app's login requests, and the login to the site itself, which the site
// remembers with a cookie.

import { comes_from_app, escape_html, go_to, json, type PageRequest, type Pages } from './pages.ts';
import { picture_code, picture_of_code } from './picture_code.ts';
import { site_page } from './site_page.ts';

const tries_without_code = 3;
const wrong_password = 4; // with this error the app offers to restore the password

/** How many logins in a row have failed, by name. */
const failures = new Map<string, number>();

async function silent_login({ accounts, form, russian }: PageRequest) {
  const name = form.get('login') ?? '';
  const failed = failures.get(name) ?? 0;
  const code_needed = failed >= tries_without_code;
  const code_given = !code_needed || picture_code.is(name, form.get('pcode'));
  const character = code_given && (await accounts.with_password(name, form.get('pass') ?? ''));
  if (character) {
    failures.delete(name);
    return json({
      error: 0,
      ok: 1,
      pliv: 200 + Math.floor(Math.random() * 700),
      ...accounts.hand_out_token(character),
    });
  }
  failures.set(name, failed + 1);
  const picture = `code.php?name=${encodeURIComponent(name)}`;
  const captcha = failed + 1 >= tries_without_code ? picture : '';
  const txt = russian ? 'Неверное имя или <b>пароль</b>' : 'Wrong name or <b>password</b>';
  return json({ error: wrong_password, txt, captcha });
}

function silent_check_token({ accounts, form, russian }: PageRequest) {
  const character = accounts.with_token(form.get('pl_id'), form.get('token'), form.get('token_id'));
  if (!character) return json({ error: 2, txt: russian ? 'Войдите ещё раз' : 'Please log in again' });
  const { id: pl_id, name: pl_nik } = character;
  return json({ error: 0, ok: 1, pl_id, pl_nik, token: form.get('token'), token_id: form.get('token_id') });
}

/** Answers a posted login form. The app posts one inside the site's window, and the site's login page has its own. */
async function log_in_on_site({ accounts, form }: PageRequest) {
  const character =
    form.get('mobile_app_action') === 'login_with_token'
      ? accounts.with_token(form.get('pl_id'), form.get('token'), form.get('token_id'))
      : await accounts.with_password(form.get('login') ?? '', form.get('pass') ?? '');
  if (!character) return go_to('login.php');
  const session = accounts.start_session(character);
  return go_to('home.php', {
    'Set-Cookie': `practice_session=${session}; Path=/practice/; HttpOnly; SameSite=Lax`,
  });
}

export const login_pages: Pages = {
  'login.php': (request) => {
    const { form, posted, russian } = request;
    const action = form.get('mobile_app_action');
    if (action?.startsWith('silent_') && !comes_from_app(form)) return json({ error: 1 });
    if (action === 'silent_login') return silent_login(request);
    if (action === 'silent_check_token') return silent_check_token(request);
    if (posted) return log_in_on_site(request);
    const [title, name, password, battle] = russian
      ? ['Вход', 'Имя', 'Пароль', 'Сразиться гостем']
      : ['Login', 'Name', 'Password', 'Fight as a guest'];
    return site_page(
      title,
      `<form method="post"><input name="login" placeholder="${name}">
      <input name="pass" type="password" placeholder="${password}"> <button>OK</button></form>
      <nav><a href="war.php">${battle}</a></nav>`,
    );
  },

  'login_gg.php': ({ accounts, form }) => {
    const characters = accounts.of_google(form.get('token') ?? '');
    if (!comes_from_app(form) || characters.length === 0) return json({ reply: 'noplayers' });
    if (!form.has('pl_id')) {
      const list = characters.map(({ id, name, level }) => ({ id, nick: name, level, blocked: 0 }));
      return json({ reply: 'list', list });
    }
    const chosen = characters.find(({ id }) => id === Number(form.get('pl_id')));
    return json(
      chosen ? { reply: 'done', ...accounts.hand_out_token(chosen) } : { reply: 'error', error: 3 },
    );
  },

  'code.php': ({ query }) => ({
    type: 'image/svg+xml',
    text: picture_of_code(picture_code.make(query.get('name') ?? '')),
  }),

  'restorepsw.php': ({ russian }) =>
    site_page(
      russian ? 'Новый пароль' : 'New password',
      escape_html(russian ? 'Учебный сервер не отправляет писем.' : 'The practice server sends no letters.'),
    ),
};
