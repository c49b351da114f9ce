// The settings that differ between deployments. A build takes each value from an environment variable: `VITE_` and the
// name in capitals. The examples here fit the practice server.
const environment: Record<string, string | undefined> = import.meta.env ?? {};

const value = (name: string, example: string) => environment[`VITE_${name}`] || example;

/** Returns the address of a setting, which may be relative to the start page and must end with "/". */
const address = (name: string, example: string) =>
  new URL(value(name, example), globalThis.document?.baseURI ?? 'http://localhost/').href;

export const config = {
  /** Address of the phone bridge's script, for a build that runs on phones; empty for plain browsers. */
  phone_bridge: value('PHONE_BRIDGE', ''),

  start_servers: {
    russian: address('START_SERVER_RUSSIAN', 'practice/start_ru/'),
    english: address('START_SERVER_ENGLISH', 'practice/start_en/'),
    alternative: address('START_SERVER_ALTERNATIVE', 'practice/start_alternative/'),
  },
  sites: {
    russian: address('SITE_RUSSIAN', 'practice/site_ru/'),
    english: address('SITE_ENGLISH', 'practice/site_en/'),
    mirror: address('SITE_MIRROR', 'practice/site_mirror/'),
  },
  /** Host of the mirror's pictures. The other sites have theirs on the host `im` in place of `www`. */
  mirror_image_host: address('MIRROR_IMAGE_HOST', 'practice/site_mirror/'),
  /** The app's own page in the Android store. */
  store_page: value('STORE_PAGE', 'https://store.example/apps/ten-banners'),

  /** Tells the servers that a request comes from the app: 13 letters and digits. */
  proof_of_origin: value('PROOF_OF_ORIGIN', 'a1b2c3d4e5f6g'),
  /** The first `pliv` of a login, until the server hands out another: three digits. */
  first_pliv: Number(value('FIRST_PLIV', '100')),
  /** `r` of the name check: nine digits. */
  name_check_r: value('NAME_CHECK_R', '123456789'),
  google_web_client_id: value('GOOGLE_WEB_CLIENT_ID', 'ten-banners.apps.example'),
  /** Stands for the device's id while the phone's bridge is missing. */
  device_missing: value('DEVICE_MISSING', 'no device bridge'),
};
