import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('The app turns dark with the phone, once it may', async ({ customer }) => {
  const phoneTurns = (colorScheme: 'light' | 'dark') => customer.page.emulateMedia({ colorScheme });
  const looks = (theme: string) => expect(customer.page.locator('html')).toHaveCSS('color-scheme', theme);

  await customer.opens('/settings');
  await customer.presses('Theme');
  await customer.presses('Light');
  await phoneTurns('dark');
  await looks('light');
  await customer.presses('Automatic');
  await looks('dark');
  await phoneTurns('light');
  await looks('light');
  await phoneTurns('dark');
  await customer.reloads();
  await looks('dark');
});
