export const replaceCommaWithDot = (text = '') => text.replaceAll(',', '.');

/** Either sign may mean the decimals; a second one typed after the first is dropped. */
export function replaceDotWithComma(text = ''): string {
  const typed = text.replace('.', ',');
  const last = typed.lastIndexOf(',');
  return typed.indexOf(',') === last ? typed : typed.slice(0, last) + typed.slice(last + 1);
}

/** Decimals of a price by the length of what stands before them. */
const DECIMALS = [4, 2, 1];

/**
 * Shapes a price in rupiah while a customer types it, "5,1234": the larger it is, the fewer decimals it has. From 1000 on
 * it has none.
 */
export function decimalInputFormatter(text = ''): string {
  const typed = text.replace(/[^\d,.]/g, '');
  const price = replaceDotWithComma(typed);
  const [whole = '', decimals = ''] = price.split(',');
  if (whole.length > 3) return whole;
  if (price === '' || price === '00') return '0';
  if (price === ',') return '0,';
  if (/^0\d/.test(price)) return price[1]!;
  if (!price.includes(',')) return price;
  const most = whole === '0' ? 8 : DECIMALS[whole.length - 1];
  return `${whole},${decimals.replace(/\D/g, '').slice(0, most)}`;
}
