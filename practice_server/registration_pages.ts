// The pages that register a character: the data with a sum for the app to solve, the name checks and the registration
// itself.
import { randomBytes } from 'node:crypto';
import { nickname_refusal } from '../src/client/registration/nickname_rules.ts';
import { comes_from_app, escape_html, json, type PageRequest, type Pages } from './pages.ts';

/** The results of the sums, by registration id. Each is kept until a character has been registered with it. */
const sums = new Map<string, number>();

/** Makes a nested sum of integers, such as ((((7)+16)-3)*5)+2. */
function make_sum() {
  let value = 1 + Math.floor(Math.random() * 20);
  let text = String(value);
  for (const sign of ['+', '-', '*', '+'] as const) {
    const other = 1 + Math.floor(Math.random() * 20);
    text = `(${text})${sign}${other}`;
    value = sign === '+' ? value + other : sign === '-' ? value - other : value * other;
  }
  return { text, value };
}

function name_refusal({ accounts, russian }: PageRequest, name: string) {
  if (nickname_refusal(name) || name.length > 18)
    return russian ? 'Такое имя нельзя' : 'No such name, please';
  if (!accounts.by_name(name)) return undefined;
  const taken = `<b>${escape_html(name)}</b>`;
  return russian ? `Имя ${taken} уже занято` : `The name ${taken} is taken`;
}

const first_names = {
  russian: ['Яр', 'Вел', 'Свет', 'Рад', 'Мир'],
  english: ['Ar', 'Bel', 'Cor', 'Dun', 'Ael'],
};
const last_names = {
  russian: ['ослав', 'имир', 'обор', 'ан', 'ен'],
  english: ['dric', 'wyn', 'mond', 'bert', 'gar'],
};
const any = (list: string[]) => list[Math.floor(Math.random() * list.length)];

export const registration_pages: Pages = {
  'regwar.php': ({ query }) => {
    if (!comes_from_app(query)) return { status: 403 };
    const { text, value } = make_sum();
    const kdv_reg_idr = randomBytes(8).toString('hex');
    sums.set(kdv_reg_idr, value);
    const headers = { kdv_reg_err_id: '0', kdv_reg_ex: text, kdv_reg_idr, kdv_reg_cache: '1' };
    return { text: 'data is ready!', headers };
  },

  'checkusername.php': (request) => ({
    text: name_refusal(request, request.query.get('username') ?? '') ?? ' <b>OK</b>',
  }),

  'kdv_nick_gen.php': ({ russian }) => {
    const language = russian ? 'russian' : 'english';
    const number = Math.floor(Math.random() * 1000);
    return { text: `random_nick:${any(first_names[language])}${any(last_names[language])} ${number}` };
  },

  'reg2.php': (request) => {
    const { accounts, form } = request;
    const field = (name: string) => form.get(name) ?? '';
    const value = sums.get(field('idr'));
    const solved = value !== undefined && String(value) === field('num');
    const race = Number(field('race'));
    const known_race = Number.isInteger(race) && race >= 1 && race <= 10;
    if (!comes_from_app(form) || !solved || !known_race || name_refusal(request, field('nickname'))) {
      return json({ ok: 0 });
    }
    const sex = field('sex') === '1' ? 1 : 0;
    sums.delete(field('idr'));
    const character = accounts.add(field('nickname'), sex, race, field('google_token'));
    return json({ ok: 1, ...accounts.hand_out_token(character) });
  },
};
