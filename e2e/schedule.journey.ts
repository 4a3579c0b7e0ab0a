/*
 * Tries the schedule form of a recurring plan: weekday, hour, end date, and what becomes of them
 * when the form is opened again. The weekday decides which end dates can be chosen, so the
 * expected days are worked out separately and compared with the calendar. The text on the amount
 * page is kept as the measure of what was saved, and changes that are left without saving must not
 * alter it. A second, short journey opens the page for reminders without a login and finds that
 * they need a phone.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const verified = { status: 'approved' as const, reason: '', data: { full_name: 'Sari Lestari' } };
const wednesday = { en: 'Wednesday', id: 'Rabu' };
const everyWednesday = { en: 'Every Wednesday at 9:00', id: 'Setiap Rabu pukul 9:00' };

journey('Sari chooses when her plan buys, and until when', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasCustomer({ kyc: verified, balances: { IDR: '5000000' } }));
  await customer.opensPage('DCASelectAssetV2Screen');
  await customer.presses('Bitcoin');
  await customer.presses('Continue with Bitcoin');
  await customer.types('Amount per purchase', '100000');

  await customer.presses('Change');
  await customer.presses('Weekly');
  await customer.presses(wednesday);
  // One notch of the mouse wheel is one hour.
  const ten = page.getByRole('option', { name: '10 00' });
  await ten.hover();
  await page.mouse.wheel(0, -120);
  await expect(page.getByRole('option', { name: '09 00' })).toHaveAttribute('aria-selected', 'true');

  await customer.presses('Choose a date');
  await customer.presses('Next month');
  // Runs in the page, so it goes by the browser's clock and time zone, as the calendar does. It
  // tries 31 days of next month: in a month of 30 the last one runs over into the month after and
  // is dropped by the comparison. The remainder by 12 turns December's 11 + 1 into 0, which is
  // January.
  const wednesdays = await page.evaluate(() => {
    const now = new Date();
    return Array.from({ length: 31 }, (_, index) => new Date(now.getFullYear(), now.getMonth() + 1, index + 1))
      .filter((day) => day.getDay() === 3 && day.getMonth() === (now.getMonth() + 1) % 12)
      .map((day) => day.getDate());
  });
  const open = page.getByRole('button', { name: /^\d+ \w+ \d{4}$/, disabled: false });
  expect((await open.allTextContents()).map(Number)).toEqual(wednesdays);
  await customer.cannotPress('Save end date');
  await open.nth(1).click();
  await customer.presses('Save end date');
  await customer.presses('Save schedule');

  await customer.sees(everyWednesday);
  const schedule = page.getByTestId('btn-change');
  const chosen = await schedule.textContent();
  // The second Wednesday falls between the 8th and the 14th, and an 8 is shown as 08.
  expect(chosen).toContain(String(wednesdays[1]).padStart(2, '0'));
  // What was typed before is still there.
  await expect(page.getByTestId('input-text-amount-to-dca')).toHaveValue('Rp 100.000');

  // Opened and saved without a change it stays as it is; another weekday has no end date yet.
  await customer.presses('Change');
  await customer.presses('Save schedule');
  await expect(schedule).toHaveText(chosen!);
  await customer.presses('Change');
  await customer.presses({ en: 'Thursday', id: 'Kamis' });
  await customer.sees('Choose a date');
  // Another year begins with its first month, whatever month was chosen before.
  await customer.presses('Monthly');
  await customer.presses('Choose a date');
  // The lists for month and year are the last two on the page, after any that the form itself has.
  const [months, years] = [page.getByRole('listbox').nth(-2), page.getByRole('listbox').last()];
  await years.focus();
  await page.keyboard.press('ArrowDown');
  // All twelve months are on offer once the year after this one is chosen, and saving without
  // touching the months gives January.
  await expect(months.getByRole('option')).toHaveCount(12);
  await customer.presses('Save end date');
  await expect(page.getByTestId('btn-choose-date')).toHaveText(`Jan ${new Date().getFullYear() + 1}`);
  // Goes back without saving the schedule, so the monthly choice is dropped and the Wednesday plan
  // still stands.
  await customer.goesBack();
  await expect(schedule).toHaveText(chosen!);
});

journey('a browser says at once that it has no calendar for reminders', async ({ customer }) => {
  await customer.opens('/dca/create/eth');
  await customer.sees('Reminders need a phone');
  await customer.presses('Go back');
  await customer.sees('Sign up');
});
