import type { Customer } from './customer.ts';

/** Presses a day of this month or the last in the calendar that is open. */
export async function choosesDay(customer: Customer, day: Date) {
  const months = (language: string) => day.toLocaleDateString(language, { month: 'long' });
  const label = (month: string) => `${day.getDate()} ${month} ${day.getFullYear()}`;
  await customer.sees({ en: 'Mo', id: 'Sn' });
  if (day.getMonth() !== new Date().getMonth()) await customer.presses('Previous month');
  await customer.presses({ en: label(months('en')), id: label(months('id')) });
}
