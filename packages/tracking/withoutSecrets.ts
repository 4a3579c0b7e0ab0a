/** In lower case and without "_", so that one entry covers every spelling. */
const secretNames = new Set([
  'pin',
  'password',
  'newpassword',
  'oldpassword',
  'currentpassword',
  'confirmpassword',
  'passphrase',
  'idtoken',
  'nonce',
  'otp',
  'otpcode',
  'gauthotp',
  'authenticatorcode',
  'oobcode',
  'symkey',
  'uri',
  'apikey',
  'apisecret',
  'secret',
  'secretkey',
  'privatekey',
  'jwt',
  'authorization',
]);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * A copy without what no outside service may see: passwords, PINs, one-time codes, sign-in and pairing keys, at any
 * depth. "code" is mostly harmless (a referral's, a country's), but in a request that waits for a code it is that code.
 */
export function withoutSecrets<Value>(value: Value, isCodeSecret = false): Value {
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item, isCodeSecret)) as Value;
  if (!isRecord(value)) return value;
  const copy: Record<string, unknown> = {};
  for (const [name, member] of Object.entries(value)) {
    const plainName = name.toLowerCase().replaceAll('_', '');
    if (typeof member === 'function' || secretNames.has(plainName) || (isCodeSecret && plainName === 'code')) continue;
    copy[name] = withoutSecrets(member, isCodeSecret || name === 'fetchParams');
  }
  return copy as Value;
}
