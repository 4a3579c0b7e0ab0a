/*
 * Checks that the due date decides whether putting the verification off lets a trade go ahead.
 * Coin is a small screen that shows what useReVerifyKYC returns and passes trade as onDismiss only
 * before that date. The date comes from an answer planned at the sandbox, so each case plans first
 * and renders afterwards.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { useReVerifyKYC } from './useReVerifyKYC';

const trade = jest.fn();

function Coin() {
  const { status, formattedDueDate, isPastDueDate, showReVerifyKYCBottomSheet } = useReVerifyKYC('trading');
  const buy = () => showReVerifyKYCBottomSheet({ onDismiss: isPastDueDate ? undefined : trade });
  return <Text onPress={buy}>{`${status} ${formattedDueDate}`}</Text>;
}

const plan = (url: string, body: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url, status: 200, body });

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  await i18n.changeLanguage('en');
  await signIn('reverify@dovra.test', { reverification: { status: 'need_update' } });
});
afterEach(cleanup);

// The spaces in ' 2126-03-05 ' are deliberate input: they must not keep the date from being read.
// The second date counts as past only with a clock that is beyond it.
test.each([
  ['before the due date a trade may go first', ' 2126-03-05 ', '5 March 2126', 'Trade first', 1],
  ['after it nothing is traded', '2026-03-05', '5 March 2026', 'Not now', 0],
])('%s', async (_rule, dueDate, shown, putOff, trades) => {
  // Both cases share this mock and count its calls, so it has to start from zero.
  trade.mockClear();
  await plan('/widgets', [{ type: { name: 'kyc_sim_update' }, widgetprops: [{ name: 'date', value: dueDate }] }]);
  // A new QueryClient for each case keeps the first case's answers out of the second.
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <Coin />
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </QueryClientProvider>,
  );
  fireEvent.click(await screen.findByText(`need_update ${shown}`));
  fireEvent.click(await screen.findByText(putOff));
  // Waiting until the sheet is gone makes the count of 0 mean something: by then the tap has been
  // handled.
  await waitFor(() => expect(screen.queryByText(putOff)).toBeNull());
  expect(trade).toHaveBeenCalledTimes(trades);
});
