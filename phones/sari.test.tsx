/*
 * Starts the whole app, logs Sari in and expects the walk through the pages to bring back an empty
 * list of faults.
 */
import { cleanup } from '@testing-library/react-native/pure';
import { faultsOfPages, PAGES_MS } from './everyPage';
import { logIn, press } from './person';
import { sariAtHome, startApp } from './phone';

afterAll(cleanup);

test(
  'every page opens for Sari',
  async () => {
    await startApp();
    await press('Log in');
    await logIn(await sariAtHome());
    expect(await faultsOfPages()).toEqual([]);
  },
  PAGES_MS,
);
