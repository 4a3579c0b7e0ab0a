/*
 * Plays a customer who is asked by a dapp to sign, from `askForSignature` to the outcome that the
 * dapp is given. The promise of a request stays open while the sheet is read, the knob is slid and
 * the page for the PIN is answered, so the tests keep it in a variable and await it at the end.
 * Signatures are checked by the sandbox exchange, not by the app's own code. One customer and one
 * wallet serve all tests, so balances carry over from one to the next.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import {
  askForSignature,
  type Dapp,
  fromBase64,
  type SignatureOutcome,
  toBase64,
  toHex,
} from 'modules/web3-wallet/dapps/public';
import { useAuthBoundStore } from 'packages/auth';
import { storePin } from 'packages/auth/credentials';
import { ConfigInit } from 'packages/config';
import { navigationService } from 'packages/navigation';
import { Text } from 'react-native';
import { openWeb3Wallet } from '../tools/jest/openWeb3Wallet';
import { exchange, openAppAs, press } from './testApp';

/**
 * The name holds U+202E, which turns the direction of the text after it and could make a name read
 * as another. The first test expects it spelled out as `[U+202E]`.
 */
const dapp: Dapp = {
  name: 'Pasar\u202e Seni',
  icon: '',
  url: 'https://pasar.example',
  host: 'pasar.example',
  trust: 'unconfirmed',
};

/** In place of the page for the PIN. */
function Pin() {
  const { onAuthenticate, onCancel } = useRoute().params as { onAuthenticate: () => void; onCancel: () => void };
  // The cancelling is told before the page goes, so the request ends as refused.
  const leave = () => {
    onCancel();
    void navigationService.back();
  };
  return (
    <>
      <Text onPress={onAuthenticate}>Right PIN</Text>
      <Text onPress={leave}>Leave</Text>
    </>
  );
}

const Home = () => <Text>Nothing to sign</Text>;
const control = (path: string, body: object) => axios.post(`${exchange}/sandbox/${path}`, body);
/**
 * Lets the sandbox check the signature against address and message. The result is a plain yes or
 * no.
 */
const fits = async (answer: object) => (await axios.post(`${exchange}/dapps/fits`, answer)).data.fits;
const addressOn = (chain: string) => useW3WStore.getState().W3WID.getWalletAddress(chain);
/**
 * The knob is disabled at first and a click on it would do nothing, so this waits until it can be
 * used.
 */
const slide = async () => {
  const knob = await screen.findByTestId('btn_slide_to_confirm_send');
  await waitFor(() => expect(knob.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(knob);
};
const sheetIsGone = () => waitFor(() => expect(screen.queryByTestId('lbl-message')).toBeNull());
/**
 * Asks the sandbox for the balance instead of reading the app's, which may be older than the last
 * transfer.
 */
const heldEth = async () => {
  const { data } = await axios.get(`${exchange}/sandbox/web3?email=${email}`);
  return Number(data.find((token: { id: number }) => token.id === 1).balance);
};

const screens = { Home, AuthenticatePinScreen: Pin };
const email = 'sari@dovra.test';
let customer: Awaited<ReturnType<typeof openAppAs>> | undefined;
beforeAll(ConfigInit);
// The wallet is opened once, before the first test. Later ones just mount the screens anew for the
// same customer.
beforeEach(async () => {
  if (customer) return customer.opens(screens);
  customer = await openAppAs({}, screens);
  await act(() => openWeb3Wallet(email));
});

test('a dapp gets the signature of what the customer has read, and nothing of what they refuse', async () => {
  // The message names the host that asks. That match is why no danger is shown for the first
  // request.
  const message = 'pasar.example wants you to sign in with your Ethereum account:\n0x1';
  const wanted = { kind: 'messageEVM', message, network: '1', method: 'personal_sign' } as const;
  const signed = askForSignature({ dapp, ...wanted });
  expect((await screen.findByTestId('lbl-dapp-host')).textContent).toBe('pasar.example');
  expect(screen.getByTestId('lbl-message').textContent).toBe(message);
  expect(screen.queryByTestId('lbl-dapp-danger')).toBeNull();
  expect(screen.getByText(/Pasar\[U\+202E\] Seni/)).toBeTruthy();
  await slide();
  await press('Right PIN');
  const { signature } = (await signed) as SignatureOutcome & { is: 'signed' };
  expect(await fits({ kind: 'personal', address: addressOn('evm'), message, signature })).toBe(true);
  await screen.findByText('Nothing to sign');

  // The same message from another host: a signature would sign the customer in at `pasar.example`
  // for somebody else, so the sheet has to warn.
  const elsewhere = askForSignature({ dapp: { ...dapp, host: 'thief.example' }, ...wanted });
  await screen.findByTestId('lbl-dapp-danger');
  await press('Reject');
  expect(await elsewhere).toEqual({ is: 'refused' });
  // The next request shows the same sheet. Without this wait the test could find the old one.
  await sheetIsGone();

  const atPin = askForSignature({ dapp, ...wanted });
  await slide();
  await press('Leave');
  expect(await atPin).toEqual({ is: 'refused' });

  // The dapp takes its request back. To the caller that is no different from a refusal by the
  // customer, and the sheet closes by itself.
  const closed = new AbortController();
  const takenBack = askForSignature({ dapp: { ...dapp, host: 'other.example' }, signal: closed.signal, ...wanted });
  await screen.findByTestId('lbl-message');
  act(() => closed.abort());
  expect(await takenBack).toEqual({ is: 'refused' });
  await sheetIsGone();
});

test('money moves once, also where the answer to the signature is lost', async () => {
  const from = addressOn('evm');
  const before = await heldEth();
  // The exchange does its work but the answer gets lost. The outcome still has to be `signed`,
  // with the hash of the transaction that went out.
  await control('plan', { url: '/signature', loseAnswer: true });
  // `to` is 20 bytes in hex. `value` is 10^16 wei, which at 10^18 wei to one ETH is 0.01, shown on
  // the sheet as `0,01`.
  const transaction = { from, to: `0x${'12'.repeat(20)}`, value: '0x2386f26fc10000' };
  const paid = askForSignature({ dapp, kind: 'transactionEVM', network: '1', transaction });
  await screen.findByText('- ETH 0,01');
  await slide();
  await press('Right PIN');
  expect(await paid).toEqual({ is: 'signed', signature: expect.stringMatching(/^0x[\da-f]{64}$/) });
  // ETH 0,01 was sent; the rest is the fee.
  expect(before - (await heldEth())).toBeGreaterThan(0.01);
  // A second transfer would bring the difference to at least 0.02, so this bound shows that the
  // money moved once, with a fee below 0.001.
  expect(before - (await heldEth())).toBeLessThan(0.011);
});

test('a signature that comes while the app is locked reaches its dapp once it is open again', async () => {
  const { user, setUser } = useAuthBoundStore.getState().auth;
  await storePin('424242');
  const wanted = { kind: 'messageEVM', message: 'Halo', network: '1', method: 'personal_sign' } as const;
  // Nothing is there to be read before the lock.
  await control('plan', { url: '/signed-value', status: 503, times: 2 });
  // The request starts while the signed value can't be fetched, so that the lock comes before the
  // signature does.
  const signed = askForSignature({ dapp, ...wanted });
  await slide();
  await press('Right PIN');
  await waitFor(() => expect(screen.queryByText('Right PIN')).toBeNull());
  const hasEnded = jest.fn();
  void signed.then(hasEnded);
  // Without a user the app counts as locked. Two seconds give the signature time to arrive, and
  // the dapp must still have heard nothing.
  act(() => setUser(undefined));
  await new Promise((resolve) => setTimeout(resolve, 2000));
  expect(hasEnded).not.toHaveBeenCalled();
  // The same user comes back, and the signature that waited is handed over.
  act(() => setUser(user));
  expect(await signed).toMatchObject({ is: 'signed' });
});

test('a message of Solana is signed, but none that is a transaction in disguise, or longer than anybody reads', async () => {
  const solana = addressOn('solana');
  const { data } = await axios.get(`${exchange}/dapps/facts?solana=${solana}`);
  const transaction = fromBase64(data.transfer)!;
  // First the whole transaction, then its part after 65 bytes: with one signature, a count byte
  // and 64 bytes of signature come before the message that is really signed. Signing either as a
  // "message" could approve a transfer. The last is 200,000 times the letter A. All three fail
  // without a sheet to confirm.
  for (const bytes of [transaction, transaction.slice(65), new Uint8Array(200_000).fill(65)]) {
    expect(await askForSignature({ dapp, kind: 'messageSolana', message: toBase64(bytes) })).toEqual({ is: 'failed' });
  }
  const message = new TextEncoder().encode('Halo');
  const signed = askForSignature({ dapp, kind: 'messageSolana', message: toBase64(message) });
  await screen.findByText('Halo');
  await slide();
  await press('Right PIN');
  const { signature } = (await signed) as SignatureOutcome & { is: 'signed' };
  const { toBase58 } = await import('modules/web3-wallet/dapps/public');
  // The signature arrives in base64 and the check takes base58, while the message goes over as
  // hex. The bytes stay the same; just their spelling changes.
  const answer = {
    kind: 'solana',
    address: solana,
    message: toHex(message),
    signature: toBase58(fromBase64(signature)!),
  };
  expect(await fits(answer)).toBe(true);
});
