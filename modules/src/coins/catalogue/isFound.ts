import type { SupportedCurrency } from './api';

/** Whether a search means the currency: by its name or code, in any case. */
export function isFound({ name, currencyGroup }: Pick<SupportedCurrency, 'name' | 'currencyGroup'>, search: string) {
  const text = search.trim().toLowerCase();
  return name.toLowerCase().includes(text) || currencyGroup.toLowerCase().includes(text);
}
