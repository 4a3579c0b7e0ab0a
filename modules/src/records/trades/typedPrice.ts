import { fromShown, isHaveDecimal, parse } from 'modules/shared/amount/entryForm';
import { decimalsOfPrice } from 'modules/shared/amount/priceEntry';

export const replaceCommaWithDot = (text = '') => text.replaceAll(',', '.');

/** Either sign may mean the decimals; a second one typed after the first is dropped. */
export function replaceDotWithComma(text = ''): string {
  const typed = text.replace('.', ',');
  const last = typed.lastIndexOf(',');
  return typed.indexOf(',') === last ? typed : typed.slice(0, last) + typed.slice(last + 1);
}

/** A typed price in rupiah, "5,1234", with the decimals that a price of its size has. */
export function decimalInputFormatter(text = ''): string {
  const price = fromShown(replaceDotWithComma(text.replace(/[^\d,.]/g, '')));
  const { value, decimal } = parse(price);
  const most = decimalsOfPrice(value);
  return most > 0 && isHaveDecimal(price) ? `${value},${decimal.slice(0, most)}` : value;
}
