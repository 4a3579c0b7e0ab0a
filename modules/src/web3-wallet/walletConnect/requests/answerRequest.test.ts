/*
 * Runs `answerRequest` with a kit whose answers fail at first, and with the signing itself
 * replaced by mocks. The same request is given twice to show that the second run follows the noted
 * signature instead of asking again. A last request is closed from elsewhere and has to stay
 * untouched.
 */
import { ChainType, useW3WStore } from 'modules/web3-wallet/core/public';
import { askForSignature, followSignature } from 'modules/web3-wallet/dapps/public';
import type { SessionRequest, WalletConnect } from 'packages/platform/walletConnect';
import { answerRequest, ELSEWHERE } from './answerRequest';

jest.mock('modules/web3-wallet/dapps/public', () => ({
  ...jest.requireActual('modules/web3-wallet/dapps/public'),
  askForSignature: jest.fn(async ({ onSigning }) => {
    // This call makes `answerRequest` note id 7 for the request; without the note the second run
    // would ask again.
    onSigning('7');
    return { is: 'signed', signature: '0x12' };
  }),
  followSignature: jest.fn(async () => ({ is: 'signed', signature: '0x12' })),
}));

const address = `0x${'a'.repeat(40)}`;
const request = {
  id: 1,
  topic: 'topic',
  chain: 'eip155:1',
  method: 'eth_sendTransaction',
  params: [{ from: address, to: address, value: '0x1' }],
  asker: { name: 'Pasar', icon: '', url: '', origin: 'https://pasar.example', trust: 'known' },
} as SessionRequest;

test('what was signed is never asked for again, though its dapp could not be told', async () => {
  jest.useFakeTimers();
  const { setWalletID, setWalletIDs } = useW3WStore.getState().W3WID;
  // `wantedBy` compares `from` with the wallet's address, so without this wallet the request would
  // be refused before any signing.
  setWalletIDs([{ id: 'wallet', addresses: [{ chain_type: ChainType.evm, address }] }]);
  setWalletID('wallet');
  const answer = jest.fn().mockRejectedValue(new Error('No line'));
  // The topic has to be among the sessions, or `deliver` would take the dapp for gone and stop
  // trying.
  const kit = { answer, sessions: () => [{ topic: 'topic' }] } as unknown as WalletConnect;
  const over = new AbortController().signal;
  const take = jest.fn();

  const first = answerRequest(kit, request, over, take);
  // `deliver` is set to 100 retries with 5 seconds between them, about 500 seconds, so 600 end the
  // first run undelivered.
  await jest.advanceTimersByTimeAsync(600_000);
  await first;
  answer.mockResolvedValue(undefined);
  await answerRequest(kit, request, over, take);
  expect(askForSignature).toHaveBeenCalledTimes(1);
  expect(followSignature).toHaveBeenCalledWith('transactionEVM', '7');
  expect(answer).toHaveBeenLastCalledWith(request, '0x12');
  jest.useRealTimers();

  // Another tab of the browser sees to this one.
  jest.mocked(askForSignature).mockResolvedValue({ is: 'refused' });
  take.mockClear();
  answer.mockClear();
  await answerRequest(kit, { ...request, id: 2 }, AbortSignal.abort(ELSEWHERE), take);
  expect([take, answer].map(({ mock }) => mock.calls)).toEqual([[], []]);
});
