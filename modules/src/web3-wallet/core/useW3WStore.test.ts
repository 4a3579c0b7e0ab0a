/*
 * Checks what the wallet store keeps from one start of the app to the next, and what is gone once
 * a customer has left. Each simulated start loads the store module afresh, so its code for reading
 * kept tabs and dates runs again. The steps build on one another: what one store writes, the next
 * one must find.
 */
import { forgetCustomer } from 'packages/storage/customer';

const start = () => {
  let store!: typeof import('./useW3WStore').useW3WStore;
  jest.isolateModules(() => {
    store = require('./useW3WStore').useW3WStore;
  });
  return store;
};
const browser = (store: ReturnType<typeof start>) => store.getState().W3WBrowser;

test('tabs are there again at the next start, the one in view as well, but not for the next customer', async () => {
  const first = start();
  browser(first).closeAllTabs();
  browser(first).newTab('https://one.example');
  browser(first).newTab('https://two.example');
  // Two tabs are open and the limit is 2, so nothing is added; the list after the restart proves
  // it.
  expect(browser(first).newTab('https://three.example', 2)).toBe(false);
  const [one] = [...browser(first).tabs.values()];
  // A new tab comes into view by itself, so going back to the older one shows that the choice is
  // kept, not merely the last tab.
  browser(first).switchActiveTab(one!.key);

  const again = start();
  expect([...browser(again).tabs.values()].map(({ uri }) => uri)).toEqual([
    'https://one.example',
    'https://two.example',
  ]);
  expect(browser(again).activeTab).toEqual(one);
  browser(again).closeAllTabs();
  // An empty list is kept as such: the blank tab that the store starts with doesn't take its
  // place.
  expect(browser(start()).activeTab).toBeUndefined();

  // Whoever leaves may not have opened the wallet since the app has started.
  browser(again).newTab('https://mine.example');
  browser(again).setFavorites({ 'mine.example': { faviconUrl: '', title: 'Mine' } });
  again.getState().W3WTracking.updateLastTrackingDate('sari', { openUrl: 'today' });
  await forgetCustomer();
  const next = start();
  // The one `null` is the address of the blank first tab.
  expect([...browser(next).tabs.values()].map(({ uri }) => uri)).toEqual([null]);
  expect(browser(next).favorites).toEqual({});
  // `W3WTracking` isn't among the slices that the store hands to `customerStore`, so its dates
  // stay.
  expect(next.getState().W3WTracking.lastTrackingDate).toEqual({ sari: { openUrl: 'today' } });

  // Whoever leaves may have the wallet open, too.
  const { useW3WStore } = await import('./useW3WStore');
  browser(useW3WStore).newTab('https://mine.example');
  await forgetCustomer();
  expect([...browser(useW3WStore).tabs.values()].map(({ uri }) => uri)).toEqual([null]);
  expect(browser(start()).tabs.size).toBe(1);
});
