import { waitFor } from '@testing-library/react';
import { closeOnBack } from './steps';

/** The browser's own buttons know nothing of the page's functions. */
const customerGoesBack = () => History.prototype.back.call(window.history);

test('the customer’s step back closes what lies on top and leaves the page; the app’s own step closes nothing', async () => {
  const navigatorHears = jest.fn();
  window.addEventListener('popstate', navigatorHears);
  for (const page of ['/', '/wallet', '/wallet/BTC', '/wallet/BTC/send']) window.history.pushState({}, '', page);
  const closed: string[] = [];
  const show = (name: string) => {
    const end = closeOnBack(() => {
      closed.push(name);
      end();
    });
  };
  show('sheet');
  show('popup');

  // A page that was just left is taken out of the history while a popup opens beside it.
  window.history.go(-1);
  await waitFor(() => expect(navigatorHears).toHaveBeenCalledTimes(1));
  expect(closed).toEqual([]);

  for (const expected of [['popup'], ['popup', 'sheet']]) {
    customerGoesBack();
    await waitFor(() => expect(closed).toEqual(expected));
    expect(window.location.pathname).toBe('/wallet/BTC');
  }
  expect(navigatorHears).toHaveBeenCalledTimes(1);

  customerGoesBack();
  await waitFor(() => expect(navigatorHears).toHaveBeenCalledTimes(2));
  expect(window.location.pathname).toBe('/wallet');
});
