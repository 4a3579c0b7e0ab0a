import { getMonthName } from 'packages/utils/dates';

/** The areas of the app by the names that the server has for them, in the order of their pills. */
export const ProductTypeTab = { ALL: 'All', PRO: 'Dovra Pro', RETAIL: 'Dovra', WEB3: 'Web3' } as const;

export const products = Object.entries(ProductTypeTab).map(([key, label]) => ({ key: key.toLowerCase(), label }));

export const labelOf = (product: string | undefined): string | undefined =>
  products.find(({ key }) => key === product && key !== 'all')?.label;

/** "5 MAR, 14:05": this form stands in both languages. */
export function timeOf(date: Date): string {
  if (Number.isNaN(date.getTime())) return '';
  const [hours, minutes] = [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0'));
  return `${date.getDate()} ${getMonthName(date.getMonth(), 'en')?.toUpperCase()}, ${hours}:${minutes}`;
}
