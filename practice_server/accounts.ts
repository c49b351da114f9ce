// The practice server's characters. Passwords, tokens and sessions are only kept as hashes, as on a real server.
import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { promisify } from 'node:util';

export interface Character {
  id: number;
  name: string;
  sex: number;
  race: number;
  level: number;
  password?: { salt: string; hash: string };
  /** Hashes of its login tokens, by token id. */
  tokens: Record<string, string>;
  /** Hash of the Google account that the character belongs to. */
  google?: string;
}

export type Accounts = ReturnType<typeof open_accounts>;

const hash = (text: string) => createHash('sha256').update(text).digest('hex');
const hash_password = promisify(scrypt) as (
  password: string,
  salt: string,
  length: number,
) => Promise<Buffer>;
const make_secret = () => randomBytes(24).toString('hex');

const same = (one: string, other: string) =>
  one.length === other.length && timingSafeEqual(Buffer.from(one), Buffer.from(other));

/** Opens the characters that are saved in `file`. Without a file they only last until the server stops. */
export function open_accounts(file?: string) {
  const characters: Character[] = file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [];
  const sessions = new Map<string, Character>();
  const save = () => file && writeFileSync(file, `${JSON.stringify(characters, null, 2)}\n`);
  const by_id = (id: string | null) => characters.find((character) => character.id === Number(id));
  const by_name = (name: string) =>
    characters.find((character) => character.name.toLowerCase() === name.toLowerCase());

  return {
    by_id,
    by_name,

    add(name: string, sex: number, race: number, google_token: string) {
      const id = Math.max(1000, ...characters.map((character) => character.id)) + 1;
      const google = google_token ? hash(google_token) : undefined;
      const character: Character = { id, name, sex, race, level: 1, tokens: {}, google };
      characters.push(character);
      save();
      return character;
    },

    async set_password(character: Character, password: string) {
      const salt = make_secret();
      character.password = { salt, hash: (await hash_password(password, salt, 32)).toString('hex') };
      save();
    },

    async with_password(name: string, password: string) {
      const character = by_name(name);
      if (!character?.password) return undefined;
      const given = await hash_password(password, character.password.salt, 32);
      return same(given.toString('hex'), character.password.hash) ? character : undefined;
    },

    /** Gives a character a new token. Returns the fields of the answer that logs it in. */
    hand_out_token(character: Character) {
      const token = make_secret();
      const token_id = randomBytes(4).toString('hex');
      character.tokens[token_id] = hash(token);
      save();
      return { pl_id: character.id, pl_nik: character.name, token, token_id };
    },

    with_token(id: string | null, token: string | null, token_id: string | null) {
      const character = by_id(id);
      const known = character?.tokens[token_id ?? ''];
      return known && same(hash(token ?? ''), known) ? character : undefined;
    },

    of_google: (google_token: string) => characters.filter(({ google }) => google === hash(google_token)),

    start_session(character: Character) {
      const session = make_secret();
      sessions.set(hash(session), character);
      return session;
    },
    of_session: (session: string) => sessions.get(hash(session)),
  };
}
