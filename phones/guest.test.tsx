/*
 * Walks through the whole route table without logging in, and passes only without faults.
 */
import { cleanup } from '@testing-library/react-native/pure';
import { faultsOfPages, PAGES_MS } from './everyPage';
import { startApp } from './phone';

afterAll(cleanup);

test(
  'every page opens for a guest',
  async () => {
    await startApp();
    expect(await faultsOfPages()).toEqual([]);
  },
  PAGES_MS,
);
