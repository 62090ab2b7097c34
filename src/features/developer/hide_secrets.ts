const HIDDEN = '[hidden]';

const SECRET_NAME =
  /token|password|secret|captcha|ssn|national_?id$|(account|routing|card)_?number|^(verification_?)?code$/i;

/** Tokens are also known by their form, under whatever name they have been put. */
const SIGNED_TOKEN = /eyJ[\w-]+\.[\w-]+\.[\w-]+/g;

/** What may be shown, or handed out, of a field of the store. A replacer for `JSON.stringify`. */
export function hideSecrets(name: string, value: unknown): unknown {
  if (value && value !== true && SECRET_NAME.test(name)) return HIDDEN;
  return typeof value === 'string' ? value.replace(SIGNED_TOKEN, HIDDEN) : value;
}
