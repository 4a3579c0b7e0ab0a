/*
 * Expects a single step back from the third of three `/send` entries to reach `/wallet`, with the
 * navigator hearing of it once.
 */
import { waitFor } from '@testing-library/react';

test('one step back leaves a task that was loaded anew, however far the customer had come in it', async () => {
  const { history, location } = window;
  // As an earlier load has left them.
  for (const [number, page] of ['/wallet', '/send', '/send', '/send'].entries()) {
    history.pushState({ number, load: 1 }, '', page);
  }
  // Loaded only now, since the module reads the current entry's number, here 3, as it starts.
  require('./steps');
  const navigatorHears = jest.fn(() => location.pathname);
  window.addEventListener('popstate', navigatorHears);

  History.prototype.back.call(history);
  await waitFor(() => expect(navigatorHears).toHaveBeenCalled());
  expect(navigatorHears.mock.results).toEqual([{ type: 'return', value: '/wallet' }]);
});
