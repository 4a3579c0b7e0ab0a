/*
 * Times how long a slowed page takes to show the effect of a press or a key, and holds the middle
 * time against a goal. A scene opens a stage of its own, gets the page ready, and calls `slowDown`
 * just before the presses, so that loading is not slowed as well. `untilPainted` then takes the
 * presses one after another and waits until each has changed something. So each press has to have
 * an effect: one that changes nothing holds the scene until its time runs out.
 */
import { pageParams } from '../../e2e/frame/pageParams.ts';
import { untilPainted } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

/** It stays down for a moment. */
const finger = { delay: 100, force: true };
const balances = { IDR: '5000000', BTC: '0.5' };

/** Types an amount and takes it away again, on the app's own keypad. */
async function typeAmount({ page, slowDown }: Stage) {
  // Nine digits and nine deletions make 18 presses. With as many back as forth, no deletion runs
  // out of digits and leaves the value as it was.
  const keys = [...'123456789', ...'←'.repeat(9)].map((key) => page.getByTestId(`pin_${key}`));
  await keys[0]!.waitFor();
  await slowDown();
  const presses = keys.map((key) => () => key.click());
  return [atMost(50, 'ms to a painted digit', await untilPainted(page, presses, 'value'))];
}

/** Looks for something in a long list, letter by letter. */
export async function search({ page, slowDown }: Stage, field: string, letters: string, goal: number) {
  await page.getByTestId(field).click();
  // With the first letter the field gets a button of its own.
  await page.keyboard.type(letters[0]!);
  await slowDown();
  // The first letter is not timed: 'bcde' gives three presses, c, d and e, and the second shortest
  // of their times counts.
  const presses = [...letters.slice(1)].map((letter) => () => page.keyboard.press(letter));
  return atMost(goal, 'ms from a letter to the list', await untilPainted(page, presses));
}

/** A name for each number, of so few letters that a search finds many. */
export const inLetters = (index: number) => index.toString(5).replace(/\d/g, (digit) => 'abcde'[Number(digit)]!);

/** From a press, or a key, to what it changes on the screen. */
export const presses: Record<string, Scene> = {
  'keypad of a purchase': async (open) => {
    const stage = await open();
    await stage.page.goto('/buy/BTC');
    return typeAmount(stage);
  },

  'keypad of a send': async (open) => {
    const stage = await open();
    await stage.logIn({ balances });
    await stage.openPage('SendAmountScreen', (await pageParams(stage.url))('SendAmountScreen'));
    return typeAmount(stage);
  },

  'a field of the futures verification': async (open) => {
    const stage = await open();
    await stage.logIn();
    await stage.page.goto('/kyc/futures');
    // Filling also leaves the focus in the field, which the keys below need, since they go to
    // whatever has it.
    await stage.page.getByTestId('input-mother-maiden-name').fill('K');
    await stage.slowDown();
    const keys = [...'artini'].map((letter) => () => stage.page.keyboard.press(letter));
    return [atMost(50, 'ms from a key to the letter', await untilPainted(stage.page, keys, 'value'))];
  },

  'search among 1,000 banks': async (open) => {
    const stage = await open();
    await stage.logIn();
    // This has to stand before the screen opens and asks for its banks. The first bank of the real
    // answer serves as the pattern for all 1,000.
    await stage.changeAnswers('**/v3/banks/list*', (answer) => {
      const [bank] = answer.data.bank;
      // Bank 7 is 12 in base 5 and so becomes 'Bank bc'. Numbers 194, 819 and 970 to 974 have
      // 'bcde' in their names, so there are names for the whole search text too.
      const many = Array.from({ length: 1000 }, (_, id) => ({
        ...bank,
        id: `${id}`,
        bank_id: `${id}`,
        name: `Bank ${inLetters(id)}`,
      }));
      return { ...answer, data: { bank: many } };
    });
    await stage.openPage('AddUserBankScreen');
    await stage.page.getByTestId('lbl-bank-name').first().waitFor();
    return [await search(stage, 'input-search-bank-name', 'bcde', 100)];
  },

  'choice of 500 currencies': async (open) => {
    const stage = await open(500);
    await stage.logIn({ balances });
    await stage.openPage('TopUpAssetListScreen');
    await stage.page.getByTestId('btn-deposit-Bitcoin').waitFor();
    await stage.slowDown();
    const press = () => stage.page.getByTestId('btn-deposit-Bitcoin').click(finger);
    // The time runs from the moment the finger goes down, and the finger stays for 100 ms: a goal
    // of 50 means an answer while it is still there.
    return [atMost(50, 'ms to the answer', await untilPainted(stage.page, [press], 'answer'))];
  },

  'address book with 1,000 contacts': async (open) => {
    const stage = await open();
    const contacts = Array.from({ length: 1000 }, (_, index) => ({
      id: String(index),
      user_id: 'sari',
      contact_name: `${'ABCDEFGHIJ'[index % 10]}yu ${index}`,
      type: 'dovra_contact' as const,
      dovra_contact: { username: `@ayu${index}` },
    }));
    await stage.logIn({ contacts });
    await stage.page.goto('/settings/address-book');
    const contact = stage.page.getByText('Ayu 0', { exact: true });
    await contact.waitFor();
    await stage.slowDown();
    return [atMost(50, 'ms to the answer', await untilPainted(stage.page, [() => contact.click(finger)], 'answer'))];
  },

  'a wallet': async (open) => {
    const { page, ...stage } = await open();
    // Any text that changes in the page counts as the answer, a price as well, so prices are held
    // before the page opens.
    stage.holdPrices();
    await stage.logIn({ balances });
    await page.goto('/wallet');
    await page.getByTestId('lbl-idr-BTC').waitFor();
    await stage.slowDown();
    return [
      atMost(
        50,
        'ms to the answer',
        await untilPainted(page, [() => page.getByTestId('lbl-idr-BTC').click(finger)], 'answer'),
      ),
    ];
  },

  'tabs of a coin': async (open) => {
    const { page, ...stage } = await open();
    stage.holdPrices();
    await page.goto('/market/btc');
    await page.getByTestId('MarketChart').waitFor();
    await stage.slowDown();
    const tabs = page.getByRole('tab');
    // `nth` counts from 0, so these are the second and the third tab. Of two times the middle one
    // is the longer: 80 and 120 give 120, which misses the goal.
    const turns = [1, 2].map((tab) => () => tabs.nth(tab).click());
    return [atMost(100, 'ms to another tab', await untilPainted(page, turns))];
  },

  'interest of 40 assets': async (open) => {
    const { page, ...stage } = await open();
    await page.goto('/earn/bonus-rate');
    const next = page.getByRole('button', { name: 'Level above' });
    await next.waitFor();
    await stage.slowDown();
    // For a level the clock starts when an `aria-label` changes, not at the click, so each click
    // has to reach a new level.
    const steps = [1, 2, 3].map(() => () => next.click());
    return [atMost(100, 'ms from a new level to its rates', await untilPainted(page, steps, 'level'))];
  },
};
