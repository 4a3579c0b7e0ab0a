/*
 * Drives the web3 wallet over HTTP against an exchange that is already running. The helper
 * `customer` signs somebody up, opens a wallet session and hands back `ask`, through which the
 * tests read and change that wallet. Paths under `/sandbox` stand for the world outside: they pay
 * money in, hold blocks back and show the codes sent out. The exchange keeps its state from one
 * test to the next, so each test works with an email of its own.
 */
import { ed25519 } from '@noble/curves/ed25519.js';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import axios from 'axios';

const exchange = process.env.SANDBOX_URL;
const control = (path: string, body: object) => axios.post(`${exchange}/sandbox/${path}`, body);

/** A verified customer, with a wallet unless they have no keys. */
async function customer(email: string, hasKeys = true) {
  const payload = { email, password: 'secret' };
  await control('accounts', { ...payload, email_verified: true, kyc: { status: 'approved', data: {} } });
  const { headers } = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload });
  const authorization = headers.authorization;
  // `ask` reads this variable at the moment of each call, so the first request goes out with an
  // empty session and later ones carry the real one.
  let session = '';
  const ask = async (path: string, payload?: object) => {
    const { data } = await axios.request({
      url: `${exchange}/retail/v3/web3wallet/${path}`,
      method: payload ? 'post' : 'get',
      data: payload && { payload },
      headers: { authorization, 'x-web3wallet-auth': `Bearer ${session}` },
      // Refusals must not throw, because `ask` hands their English message back as its result and
      // a test below compares that text.
      validateStatus: () => true,
    });
    return data.data ?? data.error.message.en;
  };
  // Has to come before the other calls, as they identify the wallet session by this token.
  session = (await ask('auth', {})).web3wallet_user_session;
  const { id } = await ask('wallets', { name: email });
  if (hasKeys) {
    const secret = Uint8Array.from(email.padEnd(32).slice(0, 32), (letter) => letter.charCodeAt(0));
    const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
    const keys = { ecdsa: hex(secp256k1.getPublicKey(secret)), eddsa: hex(ed25519.getPublicKey(secret)) };
    // The session is three base64url parts joined by dots. The middle one holds the token with
    // which the custody kit identifies itself, as `openSession` puts it there.
    const { vendor } = JSON.parse(Buffer.from(session.split('.')[1]!, 'base64url').toString());
    const kit = { baseURL: `${exchange}/outside/custody`, headers: { 'x-custody-token': vendor.token } };
    await axios.post('/keys', keys, kit);
    // Keys alone are not enough: `refresh` passes over a wallet until its keys have a backup, so
    // this has to be done before the wallets are refreshed below.
    await axios.put('/backup', { backup: 'locked' }, kit);
  }
  // Refreshing is what turns a begun wallet into a listed one. Without keys it changes nothing,
  // and the list stays empty.
  return { ask, id, wallets: (await ask('wallets/refresh')).wallets };
}

type Listed = { symbol: string; balance: string; blockchain: { name: string } };

test('a wallet is listed once its keys are secured, and has what was paid to its address', async () => {
  expect((await customer('ani@dovra.test', false)).wallets).toEqual([]);
  const { ask, id, wallets } = await customer('sari@dovra.test');
  expect(wallets).toHaveLength(1);

  // The exchange sorts by worth, which moves with prices, so the texts are sorted here to make the
  // order predictable. Tokens with nothing in them are left out.
  const held = async () => {
    const { tokens } = (await ask(`wallets/${id}/tokens`)) as { tokens: Listed[] };
    return tokens
      .filter(({ balance }) => balance !== '0')
      .map(({ balance, symbol, blockchain }) => `${balance} ${symbol} ${blockchain.name}`)
      .sort();
  };
  // These sums, and the 500 USDC, are the gifts that `Web3.fill` pays to this very email when its
  // wallet is first listed; another email would start with nothing. USDC is added last because
  // "500" and "525" both sort after "2 SOL".
  const others = ['0.25 ETH Optimism', '0.5 ETH Ethereum', '2 SOL Solana'];
  expect(await held()).toEqual([...others, '500 USDC Ethereum']);

  const latest = async () => {
    const { transactions } = await ask(`transaction/history/${id}?limit=1&page=0`);
    return [transactions[0].transaction.transaction_status, transactions[0].tokens[0].amount];
  };
  // With blocks held, the payment is sent but not mined: history shows it as pending while the
  // balance stays at 500.
  await control('web3', { areBlocksHeld: true });
  await control('till', { email: 'sari@dovra.test', network: 'ethereum', currency: 'USDC', amount: '25' });
  expect([await held(), await latest()]).toEqual([
    [...others, '500 USDC Ethereum'],
    ['PENDING', '25'],
  ]);
  // Letting go mines what has waited, so 500 + 25 becomes 525 and the same transaction is
  // completed.
  await control('web3', { areBlocksHeld: false });
  expect([await held(), await latest()]).toEqual([
    [...others, '525 USDC Ethereum'],
    ['COMPLETED', '25'],
  ]);

  const { nfts, pagination } = await ask(`nfts/${id}?limit=10&page=1`);
  // A set folds repeated names into one, so a single NFT from another network on this page would
  // fail the comparison.
  expect(new Set(nfts.map(({ collection }: { collection: Listed }) => collection.blockchain.name))).toEqual(
    new Set(['Solana']),
  );
  expect(pagination).toEqual({ page: 1, total_pages: 6 });
});

test('a token that nobody lists is found by its address, and on its own network only', async () => {
  const { ask, id } = await customer('beno@dovra.test');
  const { data: known } = await axios.get<{ symbol: string; address: string }[]>(`${exchange}/sandbox/web3`);
  const contract = { contract_address: known.find(({ symbol }) => symbol === 'BATIK')!.address };
  const look = (network: string) =>
    ask(`token-settings/info?${new URLSearchParams({ blockchain_id: network, ...contract })}`);
  // A string here, not an object: the request was refused, and `ask` returned the message.
  expect(await look('optimism_mainnet')).toContain('no token at this address on Optimism');
  expect(await look('ethereum_mainnet')).toMatchObject({ name: 'Batik', decimal: 18 });
  // Saving the setting is enough for the token to be listed, even with a balance of zero, since
  // `balances` includes whatever the customer has spoken of.
  await ask('token-settings', { blockchain_id: 'ethereum_mainnet', ...contract });
  const listed = (await ask(`wallets/${id}/tokens`)).tokens as Listed[];
  expect(listed.map(({ symbol }) => symbol)).toContain('BATIK');
});

test('the change of a price is that of its chart, and a young token has no long one', async () => {
  const { ask } = await customer('caca@dovra.test');
  const chart = (frame: string) =>
    ask(`screener/blockchains/ethereum_mainnet/tokens/chart?token_id=7&timeframe=${frame}`);
  const { prices, changes_price_percentage: change } = await chart('1D');
  const [first, last] = [prices.at(0).price, prices.at(-1).price].map(Number);
  // Measured against the first price: from 200 to 210 would be 5. Two digits mean that the rounded
  // answer may differ by less than 0.005.
  expect(Number(change)).toBeCloseTo(((last! - first!) / first!) * 100, 2);
  // `Web3.price` is undefined for times before a token existed. The chart is then empty, not
  // merely shorter.
  expect((await chart('1Y')).prices).toEqual([]);
});

test('what arrives at an address of the exchange is credited there, and what it sends to a web3 wallet arrives', async () => {
  const { ask, id, wallets } = await customer('dita@dovra.test');
  // The account exists already, so this second post only gives it a balance to start from.
  const { data: before } = await axios.post(`${exchange}/sandbox/accounts`, {
    email: 'dita@dovra.test',
    balances: { USDC: '100' },
  });
  expect(before.balances.USDC).toBe('100');
  // Logs in anew for every call, and unwraps the answer down to its `data`.
  const retail = async (method: string, path: string, data?: object) => {
    const payload = { email: 'dita@dovra.test', password: 'secret' };
    const { headers } = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload });
    const { authorization } = headers;
    return (await axios.request({ method, url: `${exchange}/retail${path}`, data, headers: { authorization } })).data
      .data;
  };
  const { address } = await retail('get', '/v3/wallet/address/USDC');
  // Paid to an address instead of an email. `Web3.credit` finds the owner of that address once the
  // transfer is done, and books 100 + 25.5 = 125.5.
  await control('till', { address, network: 'ethereum', currency: 'USDC', amount: '25.5' });
  const { data: accounts } = await axios.get(`${exchange}/sandbox/accounts`);
  const own = accounts.find(({ email }: { email: string }) => email === 'dita@dovra.test');
  expect(own.balances.USDC).toBe('125.5');

  const to_address = { address: wallets[0].addresses[0].address };
  const send = { currency: 'USDC', transfer_amount: '10', to_address };
  // The first request carries no code and causes one to be sent; the second repeats the same
  // fields with it.
  await retail('post', '/v3/wallet/sendout', { payload: send });
  const { data: outbox } = await axios.get<{ to: string; code: string }[]>(`${exchange}/sandbox/outbox`);
  // The outbox is shared by all customers and keeps older messages, so the last one to this email
  // is taken.
  const otp = outbox.findLast(({ to }) => to === 'dita@dovra.test')!.code;
  await retail('post', '/v3/wallet/sendout', { payload: { ...send, otp } });
  await control('chain', { email: 'dita@dovra.test' });
  const arrived = async () => {
    const { tokens } = (await ask(`wallets/${id}/tokens`)) as { tokens: Listed[] };
    return tokens.find(({ symbol, blockchain }) => symbol === 'USDC' && blockchain.name === 'Ethereum')?.balance;
  };
  // Arrival isn't awaited by the requests above, so the balance is polled: at most 50 pauses of
  // 100 ms, about five seconds. If it never comes, the loop simply ends and the check below fails
  // with the balance found.
  for (let tries = 0; (await arrived()) !== '10' && tries < 50; tries += 1)
    await new Promise((go) => setTimeout(go, 100));
  expect(await arrived()).toBe('10');
});
