/*
 * Sends made-up failures through the real error chain and looks at what the customer would see.
 * The setup connects the chain to a recording callback, and `fail` mounts the popup and snackbar
 * hosts, processes one error and gathers the visible effects. Each row of the table names only
 * what differs from a plain rejection.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { authInit, type UserDetail, useAuthBoundStore } from 'packages/auth';
import { PopupService } from 'packages/components';
import { PopupServiceComponent } from 'packages/components/popup/PopupServiceComponent';
import i18n from 'packages/i18n';
import { lightTheme, SnackbarService, SnackbarServiceComponent, TesselUIThemeProvider } from 'packages/tessel-ui';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Network } from '../Network';
import { networkInit } from '../networkInit';
import type { ApiError, ApiErrorBody } from '../types';

/**
 * Filled by the callback given to `networkInit`, and shared by all rows.
 */
const renewals: object[] = [];

beforeAll(async () => {
  authInit();
  networkInit({ showEKYCRenewalBottomSheet: (options) => renewals.push(options) });
  // The expected texts below are English, and `reasonOf` picks the server's reason by this
  // language.
  await i18n.changeLanguage('en');
});

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

/** Sends a failure through the chain while a customer is signed in, and tells what becomes of it. */
async function fail(error: ApiError, { skipBadTokenErrorHandling = false, ...request }) {
  const { auth, jwt } = useAuthBoundStore.getState();
  auth.setUser({ email: 'a@example.com' } as UserDetail);
  // A token has to be there first, or an empty one afterwards would not prove that the app was
  // locked.
  jwt.setJwt('token');
  // Emptied in place, because the callback goes on pushing to this same array.
  renewals.length = 0;
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <TesselUIThemeProvider theme={lightTheme}>
        <PopupServiceComponent ref={(host) => void PopupService.setPopup(host)} />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </TesselUIThemeProvider>
    </SafeAreaProvider>,
  );
  // The row's own members come last, so a row can switch the snackbar off.
  const fetchConfig = { url: '/v3/order', showSnackbarOnError: true, ...request };
  let settled: unknown;
  await act(async () => {
    // "rejects" stands for the very error that went in. Anything else that is thrown ends up in
    // `settled` itself and fails the comparison.
    settled = await Network.errorHandlers.processError(error, { fetchConfig, skipBadTokenErrorHandling }).then(
      ({ result }) => result,
      (thrown) => (thrown === error ? 'rejects' : thrown),
    );
    // A popup takes its time to open.
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
  // Gathered before the cleanup, which takes the popup and snackbar off the screen. The renewals
  // are copied because the next call empties their array.
  const shown = {
    settled,
    isLocked: useAuthBoundStore.getState().jwt.jwt === '',
    renewals: [...renewals],
    snackbar: screen.queryByTestId('snackbar-error')?.textContent,
    hasPopup: screen.queryByText('No internet connection') !== null,
  };
  cleanup();
  return shown;
}

/**
 * A body that is plain HTML has no message of its own, so the status text is what remains:
 * "Request failed with status code 502" becomes the sentence about the service not answering.
 */
const refusal = (status: number, data: ApiErrorBody | string) =>
  ({ message: `Request failed with status code ${status}`, response: { status, data } }) as ApiError;
/**
 * Without a response there is no status and no body, as when the connection breaks.
 */
const noAnswer = (message?: string) => ({ message }) as ApiError;

/**
 * The odd capitals show that the comparison ignores case, while the snackbar keeps the text as it
 * came.
 */
const badToken = { message: 'Invalid PERMISSION' };
/**
 * The reason in the app's language has to win over the plain "balance" beside it.
 */
const twoLanguages = { message: 'balance', error: { message: { en: 'Not enough rupiah', id: 'Rupiah belum cukup' } } };
const unreachable = "We couldn't reach Dovra. Check your connection, then try again.";
const unanswered = "Our service isn't answering right now. Try again in a moment.";

test.each<[string, ApiError, object, object]>([
  ['a refused token locks the app', refusal(401, badToken), {}, { isLocked: true }],
  ['so does a bad one at any status', refusal(400, { message: 'Bad token request' }), {}, { isLocked: true }],
  ['a forbidden action does not', refusal(403, badToken), {}, { snackbar: 'Invalid PERMISSION' }],
  [
    'nor does a token of another kind',
    refusal(401, badToken),
    { skipBadTokenErrorHandling: true },
    { snackbar: 'Invalid PERMISSION' },
  ],
  [
    'old identity data are renewed',
    refusal(403, { error: { type: 'need_data_renewal' } }),
    {},
    { renewals: [{ isHardBlock: true, needKTPReUpload: false }] },
  ],
  [
    'an old identity card is photographed again',
    refusal(403, { error: { type: 'need_ktp_renewal' } }),
    {},
    { renewals: [{ isHardBlock: true, needKTPReUpload: true }] },
  ],
  [
    "the server's reason is shown in the app's language",
    refusal(400, twoLanguages),
    {},
    { snackbar: 'Not enough rupiah' },
  ],
  ['a slow answer is put into words', noAnswer('timeout of 30000ms exceeded'), {}, { snackbar: unreachable }],
  ['a dead gateway as well', refusal(502, '<html>Bad gateway</html>'), {}, { snackbar: unanswered }],
  ['a closed idle connection is not mentioned', refusal(500, { message: 'GOAWAY received' }), {}, {}],
  ['no connection opens the popup', noAnswer('Network Error'), { showSnackbarOnError: false }, { hasPopup: true }],
  ['a silent request shows nothing', refusal(500, { message: 'Out of order' }), { silent: true }, { settled: true }],
  ['an error without a word shows nothing', noAnswer(), {}, {}],
])('%s', async (_rule, error, request, shown) => {
  // What an error does that shows nothing: it rejects and leaves the rest untouched. A silent
  // request overrides `settled` with true.
  const nothing = { settled: 'rejects', isLocked: false, renewals: [], snackbar: undefined, hasPopup: false };
  expect(await fail(error, request)).toEqual({ ...nothing, ...shown });
});
