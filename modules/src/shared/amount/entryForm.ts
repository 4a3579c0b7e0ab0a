/**
 * While a customer types, an amount is written in three forms, and a text of one is misread as another:
 * - plain, '1234567.891': requests, balances and arithmetic;
 * - entry, '1 234 567.891': what amount screens keep while a customer types;
 * - display, '1.234.567,891': what a customer reads.
 * `parse`, `toEntry` and `toShown` take the first two.
 */
export function parse(text = '') {
  const plain = fromEntry(text);
  const separator = isHaveDecimal(plain);
  const [integer = '', rest = ''] = separator ? plain.split(separator) : [plain];
  return { value: integer.replace(/^0+(?=\d)/, '') || '0', decimal: /\d*/.exec(rest)![0] };
}

/** The decimal separator of a text, if it has one. */
export const isHaveDecimal = (text = '') => /\D+/.exec(fromEntry(text))?.[0];

const write = (groupMark: string, decimalMark: string) => {
  return (text = '', maximumDecimals = 32) => {
    const { value, decimal } = parse(text);
    const grouped = value.replace(/\B(?=(\d{3})+$)/g, groupMark);
    // A separator without decimals stays: the customer is about to type them. Where there can be none, it keeps them off.
    return isHaveDecimal(text) && (maximumDecimals > 0 || decimal === '')
      ? grouped + decimalMark + decimal.slice(0, maximumDecimals)
      : grouped;
  };
};

/** Entry form. Surplus decimals are dropped, digits before the separator never are. */
export const toEntry = write(' ', '.');

/** Display form. */
export const toShown = write('.', ',');

/** Entry form to plain form; a separator that was just typed stays at the end, see `readTypedAmount`. */
export const fromEntry = (text = '') => text.replaceAll(' ', '');

/** Display form to plain form. */
export const fromShown = (text = '') => {
  const [integer = '', ...decimals] = text.replaceAll('.', '').split(',');
  return decimals.length ? `${integer}.${decimals.join('')}` : integer;
};
