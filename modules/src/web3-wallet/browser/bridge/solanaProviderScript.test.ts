/*
 * Runs the injected wallet script in a real iframe and plays both of its partners: the dapp that
 * looks for wallets, and the app that answers signature requests. Messages to the app are
 * collected in a list, and a test answers them by id through the function that the script puts on
 * the window. This covers discovery, matching of answers and the placing of a signature in a
 * transaction.
 */
import { fromBase58, toBase64 } from 'modules/web3-wallet/dapps/public';
import { solanaProviderScript } from './solanaProviderScript';

const ADDRESS = '5h4ft5cwtziDsRPCULSkuictRw6f8DdL9jbygVhLsTUX';
type Wallet = {
  accounts: { address: string }[];
  // biome-ignore lint/suspicious/noExplicitAny: each feature has a form of its own
  features: Record<string, any>;
};

/** A page with the script in it, and a dapp that looks for wallets before or after. */
function openPage(address: string, isDappFirst = false) {
  // Each page needs a fresh window, because the script stops at once where handleConnectResult is
  // already defined.
  const frame = document.body.appendChild(document.createElement('iframe'));
  const page = frame.contentWindow as Window & typeof globalThis & { handleConnectResult: (answer: object) => void };
  const posted: { id: string; method: string; data: object }[] = [];
  Object.assign(page, { ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) } });
  const wallets: Wallet[] = [];
  const api = { register: (wallet: Wallet) => wallets.push(wallet) };
  // The parameters shadow the globals of the test, so the script sees the iframe's window and its
  // own CustomEvent class. The address is put in for the placeholder, and an empty one makes the
  // script return before it registers anything.
  const runScript = () =>
    new Function('window', 'CustomEvent', solanaProviderScript.replace('SOLANA_WALLET_ADDRESS', address))(
      page,
      page.CustomEvent,
    );
  if (!isDappFirst) runScript();
  page.addEventListener('wallet-standard:register-wallet', (event) => (event as CustomEvent).detail(api));
  page.dispatchEvent(new page.CustomEvent('wallet-standard:app-ready', { detail: api }));
  if (isDappFirst) runScript();
  return { page, posted, wallets };
}

test('dapps find the wallet whichever comes first, and none without an address', async () => {
  // A dapp that comes first hears the script's own announcement; one that comes later is answered
  // when it says it is ready. Only one of the two reaches it in either order, hence exactly one
  // wallet.
  for (const isDappFirst of [true, false]) {
    const { wallets } = openPage(ADDRESS, isDappFirst);
    expect(wallets).toHaveLength(1);
    expect(wallets[0]!.accounts).toEqual([]);
    const { accounts } = await wallets[0]!.features['standard:connect'].connect();
    expect(accounts).toMatchObject([{ address: ADDRESS, publicKey: fromBase58(ADDRESS) }]);
  }
  expect(openPage('').wallets).toEqual([]);
});

test('each request gets its own answer, and a refusal is one', async () => {
  const { page, posted, wallets } = openPage(ADDRESS);
  const sign = (letter: number) =>
    wallets[0]!.features['solana:signMessage'].signMessage({ message: Uint8Array.of(letter) });
  // Each call posts its request before it first waits, so all three are in the list by the next
  // line, in the order of the calls.
  const [first, second, third] = [sign(1), sign(2), sign(3)];
  // Answers go out as second, first, third, so matching by arrival would swap the signatures. The
  // third carries no data, which the script turns into a rejection.
  const answer = (place: number, data?: object) => page.handleConnectResult({ id: posted[place]!.id, data });
  answer(1, { signatureBase64: toBase64(Uint8Array.of(22)) });
  answer(0, { signatureBase64: toBase64(Uint8Array.of(11)) });
  answer(2);
  await expect(first).resolves.toMatchObject([{ signature: Uint8Array.of(11) }]);
  await expect(second).resolves.toMatchObject([{ signature: Uint8Array.of(22) }]);
  await expect(third).rejects.toThrow('rejected');
});

test.each([
  ['the oldest form', []],
  ['the newer form', [0x80]],
])('a transaction of %s comes back whole, with the signature in the place of its signer', async (_, version) => {
  const { page, posted, wallets } = openPage(ADDRESS);
  const other = new Uint8Array(32).fill(7);
  // The count of accounts follows three bytes, or four when the first is above 127, as 0x80 is.
  // Both forms must lead to the same list of keys.
  const head = [...version, 2, 0, 0, 2];
  const message = [...head, ...other, ...fromBase58(ADDRESS)!, ...new Uint8Array(32), 0];
  const paid = new Uint8Array(64).fill(9);
  // Two signatures of 64 bytes follow the count, so the message starts at 1 + 2 × 64 = 129. The
  // wallet is the second account, so its signature belongs at 1 + 64 = 65, and the one already
  // paid for must stay untouched.
  const transaction = Uint8Array.of(2, ...paid, ...new Uint8Array(64), ...message);
  const signed = wallets[0]!.features['solana:signTransaction'].signTransaction({ transaction });
  expect(posted).toMatchObject([{ data: { transactionBase64: toBase64(transaction) } }]);
  const signature = new Uint8Array(64).fill(5);
  page.handleConnectResult({ id: posted[0]!.id, data: { signatureBase64: toBase64(signature) } });
  const [{ signedTransaction }] = await signed;
  expect([...signedTransaction]).toEqual([2, ...paid, ...signature, ...message]);
});
