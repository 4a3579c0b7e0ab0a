/*
 * Checks that messages and buttons stay above a phone's keyboard, which a desktop browser doesn't
 * have. A script put into the page before the app starts makes the visible height shrink while a
 * field has the focus, and the checks then measure where an element's lower edge is. The script
 * has to be added before the first page is opened.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * In CSS pixels. The faked height and the limit in `isAboveKeys` both use it and have to agree.
 */
const KEYBOARD = 320;

journey("A phone's keyboard covers neither what went wrong nor the way on", async ({ customer, exchange }) => {
  const { page } = customer;
  // Phones' browsers lay it over the page, and tell only what can still be seen.
  await page.addInitScript((height) => {
    // The real getter is fetched before it is replaced, and is called with `this` because it works
    // only on a real viewport object.
    const whole = Object.getOwnPropertyDescriptor(VisualViewport.prototype, 'height')!.get!;
    const isTyping = () => document.activeElement?.matches('input, textarea');
    Object.defineProperty(VisualViewport.prototype, 'height', {
      get() {
        return whole.call(this) - (isTyping() ? height : 0);
      },
    });
    // The getter alone tells nobody of the change, so a resize is sent after the focus moves. By
    // the end of the 300 ms `activeElement` has settled, also when the focus went from one field
    // to the next.
    for (const change of ['focusin', 'focusout'])
      document.addEventListener(change, () =>
        setTimeout(() => visualViewport!.dispatchEvent(new Event('resize')), 300),
      );
  }, KEYBOARD);
  // Polls, because the layout moves only after that resize. In a window 800 high, the lower edge
  // may be at 480 at most.
  const isAboveKeys = (testID: string) =>
    expect
      .poll(async () => {
        const { y, height } = (await page.getByTestId(testID).filter({ visible: true }).boundingBox())!;
        return y + height;
      })
      .toBeLessThanOrEqual(page.viewportSize()!.height - KEYBOARD);

  const sari = await exchange.hasSari();
  await customer.opens('/login/email');
  await customer.types('Email', sari.email);
  await customer.types('Password', 'Wrong-2026');
  // Enter leaves the focus in the field, so the keyboard is still up when the message appears.
  await page.keyboard.press('Enter');
  await customer.sees({ en: "That email or password doesn't match.", id: 'Email atau kata sandi belum cocok.' });
  await isAboveKeys('snackbar-error');

  await logIn(customer, sari);
  await customer.opensPage('TopupViaBCAScreen');
  await customer.types('Amount', '50000');
  await isAboveKeys('btn-deposit-now');
  await customer.presses('Deposit rupiah');
  await customer.sees('Check amount and name first');
});
