/*
 * Checks which failure texts are replaced by words for the customer and which pass unchanged.
 */
import { serializeErrorMessage } from './serializeErrorMessage';

test.each([
  ['timeout of 30000ms exceeded', 'error.internet_timeout'],
  ['Network Error', 'error.internet_timeout'],
  ['Request failed with status code 502', 'snackbar.502'],
  ['Request failed with status code 500', 'snackbar.502'],
  ['Internal server error', 'snackbar.502'],
  ['Unreadable answer of /v3/order: no data', 'snackbar.502'],
  ['503 Service Temporarily Unavailable', 'snackbar.502'],
  ['Error 504.', 'snackbar.502'],
  ['Minimum Rp 1.502.000', 'Minimum Rp 1.502.000'],
  ['Minimum Rp 502.000', 'Minimum Rp 502.000'],
  ['Minimum 0,503 BTC', 'Minimum 0,503 BTC'],
  ['Order 15021 is closed', 'Order 15021 is closed'],
  ['Saldo belum cukup', 'Saldo belum cukup'],
  ['', ''],
  [undefined, undefined],
])('%s is shown as %s', (text, shown) => {
  // The translator returns its key, so a row names the key that was chosen. In "Rp 502.000" a
  // point and a digit follow the 502, so it stays an amount.
  expect(serializeErrorMessage(text, (key) => key)).toBe(shown);
});
