import i18n from 'packages/i18n';
import { getMonthName } from 'packages/utils/dates';

/** The areas of the app by the names that the server has for them, in the order of their pills. */
export const ProductTypeTab = { ALL: 'All', PRO: 'Dovra Pro', RETAIL: 'Dovra', WEB3: 'Web3' } as const;

export const products = Object.entries(ProductTypeTab).map(([key, label]) => ({ key: key.toLowerCase(), label }));

export const labelOf = (product: string | undefined): string | undefined =>
  products.find(({ key }) => key === product && key !== 'all')?.label;

/** "5 AUG, 14:05" */
export function timeOf(date: Date): string {
  if (Number.isNaN(date.getTime())) return '';
  const [hours, minutes] = [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0'));
  return `${date.getDate()} ${getMonthName(date.getMonth(), i18n.language)?.toUpperCase()}, ${hours}:${minutes}`;
}
