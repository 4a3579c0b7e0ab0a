/*
 * Checks documents that come over the sandbox's socket, from the first value through a cut line to
 * recovery. Each reader collects its news in an array, with 'error' for a failure, so that the
 * order of events can be compared.
 */
import { waitFor } from '@testing-library/react';
import axios from 'axios';
import { createRealtimeDocuments } from './index';

const lose = (areDocumentsLost: boolean) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/switches`, { areDocumentsLost });
// The switch lies on the server and would outlast a test that failed while the documents were
// lost.
afterEach(() => lose(false));

test('a document is followed until nobody reads it, and comes back after the line was cut', async () => {
  const documents = createRealtimeDocuments(undefined);
  const read = (path: string) => {
    const news: unknown[] = [];
    const stop = documents.follow(path, { onData: (data) => news.push(data), onError: () => news.push('error') });
    return { news, stop };
  };
  const bitcoin = read('price-estimations/BTC-IDR');
  const same = read('price-estimations/BTC-IDR');
  const unknown = read('price-estimations/NONE-IDR');
  const price = { buyPrice: expect.any(Number), sellPrice: expect.any(Number) };
  await waitFor(() => expect([bitcoin.news[0], same.news[0]]).toEqual([price, price]));
  await waitFor(() => expect(unknown.news).toEqual([undefined]));

  // It stops before the cut, so its list must stay free of the error that the other reader of this
  // path gets.
  same.stop();
  await lose(true);
  await waitFor(() => expect(bitcoin.news.at(-1)).toBe('error'));
  await lose(false);
  await waitFor(() => expect(bitcoin.news.at(-1)).toEqual(price));
  expect(same.news).not.toContain('error');
  bitcoin.stop();
  unknown.stop();
});
