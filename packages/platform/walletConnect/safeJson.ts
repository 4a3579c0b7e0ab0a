// In place of "@walletconnect/safe-json". Its search for great numbers takes the square of a text's length, and strangers send
// the texts: a long row of digits stopped the app for minutes, and again after each start.

/**
 * Those that no number of JavaScript holds. Any other row of digits is taken as a whole, so that none is looked at twice;
 * looking back would do that as well, but older iPhones can't read it.
 */
const GREAT_NUMBERS =
  /(\d{17,}|9(?:[1-9]07199254740991|0[1-9]7199254740991|00[8-9]199254740991|007[2-9]99254740991|007199[3-9]54740991|0071992[6-9]4740991|00719925[5-9]740991|007199254[8-9]40991|0071992547[5-9]0991|00719925474[1-9]991|00719925474099[2-9]))(?=[,}\]])|\d+/g;
/** More digits than any chain counts with. */
const WRITTEN_NUMBER = /^\d{1,99}n$/;

export function safeJsonParse(value: unknown): unknown {
  if (typeof value !== 'string') throw new Error(`Cannot safe json parse value of type ${typeof value}`);
  try {
    return JSON.parse(
      value.replace(GREAT_NUMBERS, (digits, great) => (great ? `"${great}n"` : digits)),
      (_, each) => (typeof each === 'string' && WRITTEN_NUMBER.test(each) ? BigInt(each.slice(0, -1)) : each),
    );
  } catch {
    return value;
  }
}

export const safeJsonStringify = (value: unknown): string =>
  typeof value === 'string'
    ? value
    : JSON.stringify(value, (_, each) => (typeof each === 'bigint' ? `${each}n` : each)) || '';
