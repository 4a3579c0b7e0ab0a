/*
 * Quotes swaps of one token for another and prepares them as payments, on EVM chains and on
 * Solana. `swapOf` turns the request's fields into a swap with its expected and least output,
 * `sidesOf` shows it at market prices, and the transaction handlers check the balance before they
 * hand over to `payments`. On EVM the quote and the transaction each compute the swap anew, so
 * their figures may differ. On Solana the quote is kept in `quoted` and found again by the text
 * that the client sends back, until it expires. Permissions to spend a token have their own routes
 * for listing, quoting and approving.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText, toUnits } from '../rules/amounts.ts';
import type { Deed } from '../rules/web3/chains.ts';
import { plain } from '../rules/web3/facts.ts';
import type { Payment } from '../rules/web3/payments.ts';
import { coinOf, type EvmBlockchain, type Token, tokens } from '../rules/web3/tokens.ts';
import { noWallet } from '../rules/web3/web3.ts';
import { type Gas, refuse, SOLANA_FEE, tooLittle, web3Fees } from './web3Fees.ts';
import { blockchainRecord, chainOf, inWeb3, chains as networks, pageOf, tokenOf, tokenRecord } from './web3Records.ts';

type Fields = Record<string, unknown>;
type Swap = Deed & { kind: 'swap' };

/** For a swap that can't be tried yet, as its token isn't permitted. */
const USUAL_GAS = 180_000n;
/**
 * The largest value of a uint256, which by the custom of ERC-20 tokens stands for a permission
 * without limit.
 */
const UNLIMITED = 2n ** 256n - 1n;
const QUOTE_MS = 60_000;

const noRoute = () => new Refusal(404, 'err_no_route', { en: 'No route found', id: 'Rute swap tidak tersedia' });
/**
 * One answer for each way a Solana quote can fail to fit: unknown text, another account's quote,
 * an expired one, or a `raw_quote_id` that belongs to a different quote.
 */
const tooLate = () => refuse('err_quote_expired', 'This price is out of date.', 'Harga ini sudah tidak berlaku.');

/** Swaps of one token for another on the same network: what they give, what they cost, and what they need first. */
export function web3Swaps(server: FastifyInstance, exchange: Exchange) {
  const { web3 } = exchange;
  const { chains, payments, pools } = web3;
  const { coinPrice, levels, pricesOf } = web3Fees(exchange);

  // Handlers that work on a wallet start here. A wallet id other than that of the account's wallet
  // is refused before the chains are started, and the chains must have begun before balances and
  // contracts are read.
  async function begin(request: FastifyRequest, walletId: unknown): Promise<Account> {
    const account = inWeb3(exchange, request);
    if (web3.walletOf(account)?.id !== walletId) throw noWallet();
    await chains.begin();
    return account;
  }
  const answer = ({ id, vendorId }: Payment) => v3({ dovra_transaction_id: id, vendor_transaction_id: vendorId });

  /** What would come of a swap now; `slippage` is in per cent. */
  async function swapOf(account: Account, fields: Fields, amount: unknown): Promise<Swap & { atLeast: bigint }> {
    const [asset, received] = [tokenOf(fields.in_token_id), tokenOf(fields.out_token_id)];
    const units = toUnits(amount, asset.decimals);
    if (units <= 0n) throw refuse('err_invalid_amount', 'Check the amount.', 'Cek lagi jumlahnya.');
    // Amounts are whole numbers in the smallest unit of each token, so `units` and `receivedUnits`
    // are on different scales when the decimals differ. A quote of zero counts as no route, just
    // like a missing one.
    const receivedUnits = await pools.quote(asset, received, units);
    if (!receivedUnits) throw noRoute();
    const slippage = String(fields.slippage);
    // Slippage is read with two decimals, which makes it hundredths of a per cent: '0.5' becomes
    // 50. Of 1,000,000 units expected, at least 1,000,000 * 9,950 / 10,000 = 995,000 must arrive.
    // The division comes last because bigint division drops the remainder.
    const atLeast = (receivedUnits * (10_000n - toUnits(slippage, 2))) / 10_000n;
    const { chain } = asset;
    const from = web3.addressOn(account, { chain });
    // On Solana the deed names the wallet itself as its target; on EVM it is the contract of the
    // pools on that chain.
    const to = chain === 'solana' ? from : await pools.contractOn(chain);
    return { kind: 'swap', chain, from, to, asset, units, received, receivedUnits, slippage, atLeast };
  }

  /** Both sides at the market's price, and how far the swap is from it. */
  function sidesOf({ asset, units, received, receivedUnits }: Swap) {
    // A token without a market price is shown at price 0 rather than refused.
    const side = (token: Token, amount: bigint) => ({
      balance: toText(amount, token.decimals),
      price: plain(web3.price(token) ?? 0, 10),
      symbol: token.symbol,
    });
    const [spent, got] = [side(asset, units), side(received, receivedUnits)];
    const worth = ({ balance, price }: typeof spent) => Number(balance) * Number(price);
    // A negative impact means that the swap gives less than the market would: 100 spent for 98.5
    // received is (0.985 - 1) * 100 = -1.5 per cent.
    return {
      in_token: spent,
      out_token: got,
      price_impact_percentage: plain((worth(got) / worth(spent) - 1) * 100, 2),
    };
  }

  // The limit offered is a fifth above the estimate, so 180,000 becomes 216,000. Multiplying
  // before dividing keeps the fraction that bigint arithmetic would otherwise lose.
  async function feesFor(chain: EvmBlockchain, gas: bigint) {
    return { ...(await levels(chain)), gas_limit: Number((gas * 120n) / 100n), fiat_price: coinPrice(chain) };
  }

  // The fee is paid in the chain's coin. When that coin is also what is swapped, one balance has
  // to cover both: 5 units with a fee of 1 need 6. For another token, the token balance covers the
  // units and the coin balance only the fee.
  async function checkBalance({ chain, from, asset, units }: Swap, fee: bigint) {
    const spent = asset.isNative ? units + fee : fee;
    const isCovered =
      (await chains.balance(asset, from)) >= units && (await chains.balance(coinOf(chain), from)) >= spent;
    if (!isCovered) throw tooLittle();
  }

  server.get('/v3/web3wallet/swap/blockchains', async (request) => {
    inWeb3(exchange, request);
    return v3({ blockchains: networks.map((name) => blockchainRecord(request, name)) });
  });

  server.get('/v3/web3wallet/swap/blockchains/:chain/tokens', async (request) => {
    const { query = '', type, wallet_id } = request.query as { query?: string; type?: string; wallet_id?: string };
    const account = await begin(request, wallet_id);
    const chain = chainOf((request.params as { chain: string }).chain);
    const word = query.trim().toLowerCase();
    // Unlisted tokens are gone before the search, so here even their full contract address doesn't
    // find them.
    const listed = tokens
      .filter((token) => token.chain === chain && !token.isUnlisted)
      .filter((token) => {
        const known = [token.name, token.symbol].some((text) => text.toLowerCase().includes(word));
        return known || chains.contractOf(token)?.toLowerCase() === word;
      });
    const owner = web3.addressOn(account, { chain });
    // Balances of all matches are read before paging, because both the filter and the order depend
    // on them. For type 'in', tokens that the wallet has none of are dropped, except the native
    // coin. The sort is stable, so within the held and the empty group the order of `tokens`
    // remains.
    const held = await Promise.all(listed.map(async (token) => ({ token, units: await chains.balance(token, owner) })));
    // What the wallet holds comes first.
    const offered = held
      .filter(({ token, units }) => type !== 'in' || token.isNative || units > 0n)
      .sort((one, other) => Number(other.units > 0n) - Number(one.units > 0n));
    // Lists begin with page 0, the look for a single token with page 1: both get the first.
    const { entries, pagination } = pageOf(offered, request);
    const records = entries.map(({ token, units }) => {
      const { blockchain, ...record } = tokenRecord(exchange, request, token);
      const { id, chain_type, image_url, token_explorer_url } = blockchain;
      return {
        ...record,
        blockchain: { id, chain_type, image_url, token_explorer_url },
        balance: toText(units, token.decimals),
        is_swap_verified: !token.isFalse && !token.isFromMarket,
      };
    });
    return v3({ tokens: records, pagination });
  });

  /** The permissions of one token, or all that the wallet has ever given. */
  server.get('/v3/web3wallet/swap/evm/:wallet/permissions', async (request) => {
    const account = await begin(request, (request.params as { wallet: string }).wallet);
    const { token_id } = request.query as { token_id?: string };
    // The history only tells which tokens were ever approved, with a token approved twice reduced
    // to one by the `Set`. What is still allowed is asked of the pools below, and permissions now
    // at zero are filtered out before paging.
    const met = (await web3.movements(account)).flatMap((each) => (each.kind === 'approval' ? each.asset : []));
    const asked = token_id === undefined ? [...new Set(met)] : [tokenOf(token_id)];
    const allowed = await Promise.all(
      asked.map(async (token) => ({ token, units: await pools.allowance(token, web3.addressOn(account, token)) })),
    );
    const { entries, pagination } = pageOf(
      allowed.filter(({ units }) => units > 0n),
      request,
      0,
    );
    const permissions = entries.map(({ token, units }) => {
      const { image_url, blockchain, ...record } = tokenRecord(exchange, request, token);
      return {
        token: { ...record, image: image_url },
        blockchain: { name: blockchain.name, image: blockchain.image_url },
        amount: toText(units, token.decimals),
        is_infinite: units === UNLIMITED,
      };
    });
    return v3({ permissions, pagination });
  });

  // The unlimited amount arrives as the raw number itself and mustn't be scaled. With 18 decimals
  // `toUnits` would multiply it by 10^18, far beyond a uint256, and `is_infinite` above would no
  // longer recognise it.
  const allowanceOf = (token: Token, amount: unknown) =>
    amount === String(UNLIMITED) ? UNLIMITED : toUnits(amount, token.decimals);

  server.post('/v3/web3wallet/swap/evm/:wallet/approve/quote', async (request) => {
    const account = await begin(request, (request.params as { wallet: string }).wallet);
    const { token_id, amount } = payload(request);
    const token = tokenOf(token_id);
    const chain = token.chain as EvmBlockchain;
    const call = await pools.permissionFor(token, allowanceOf(token, amount));
    // The estimate is made for the same kind of call that the approval route prepares; no payment
    // is prepared here.
    const gas = await chains.evm[chain].gasFor(web3.addressOn(account, token), call);
    return v3({ suggested_fees: await feesFor(chain, gas) });
  });

  server.post('/v3/web3wallet/transaction/evm/swap/approve', async (request) => {
    const fields = payload(request);
    const account = await begin(request, fields.wallet_id);
    const asset = tokenOf(fields.token_id);
    const chain = asset.chain as EvmBlockchain;
    // `fee_type` comes from the chain's current levels and is set after the spread, so it
    // overrides whatever the request's gas says.
    const { fee_type } = await levels(chain);
    const { limit, prices, most } = pricesOf(chain, {
      ...(fields.gas as Gas),
      fee_type,
      limit: Number(fields.gas_limit),
    });
    const [from, to] = [web3.addressOn(account, asset), await pools.contractOn(chain)];
    // An approval moves no tokens, so only the coin for the highest possible fee has to be there.
    // The approved amount may exceed what the wallet holds.
    if ((await chains.balance(coinOf(chain), from)) < most) throw tooLittle();
    const units = allowanceOf(asset, fields.amount);
    const call = await pools.permissionFor(asset, units);
    return answer(payments.prepare(account, { kind: 'approval', chain, from, to, asset, units }, call, limit, prices));
  });

  server.post('/v3/web3wallet/swap/evm/quote', async (request) => {
    const fields = payload(request);
    const account = await begin(request, fields.wallet_id);
    // `atLeast` goes into the call that is estimated; the rest of the swap is what the deed
    // consists of.
    const { atLeast, ...swap } = await swapOf(account, fields, fields.amount);
    const chain = swap.chain as EvmBlockchain;
    const call = await pools.callFor(swap.asset, swap.received, swap.units, atLeast);
    // The estimate can fail while the token lacks its permission. The quote is still given then,
    // with 180,000 as the gas and so 216,000 as the limit.
    const gas = await chains.evm[chain].gasFor(swap.from, call).catch(() => USUAL_GAS);
    return v3({ ...sidesOf(swap), suggested_fees: await feesFor(chain, gas) });
  });

  server.post('/v3/web3wallet/transaction/evm/swap', async (request) => {
    const fields = payload(request);
    const account = await begin(request, fields.wallet_id);
    // The price is asked again here, so `atLeast` follows from the quote of this moment and not
    // from the one shown earlier.
    const { atLeast, ...swap } = await swapOf(account, fields, fields.amount);
    const chain = swap.chain as EvmBlockchain;
    const { fee_type } = await levels(chain);
    const gas = { ...(fields.gas_fee as Gas), fee_type, limit: Number(fields.gas_limit) };
    const { limit, prices, most } = pricesOf(chain, gas);
    // Checked before anything is prepared, so a swap that the wallet can't cover leaves no payment
    // behind.
    await checkBalance(swap, most);
    const call = await pools.callFor(swap.asset, swap.received, swap.units, atLeast);
    return answer(payments.prepare(account, swap, call, limit, prices));
  });

  // On Solana the whole transaction is prepared with its price.

  type Quoted = { id: string; account: string; swap: Swap; until: number };
  /** By the text in which the app holds it. */
  const quoted = new Map<string, Quoted>();
  const find = (text: unknown, { id }: Account): Quoted => {
    const quote = quoted.get(String(text));
    // A missing quote fails the first comparison, so `until` is only read when there is a quote.
    // At the very millisecond of `until` the quote still holds.
    if (quote?.account !== id || quote.until < exchange.clock.now()) throw tooLate();
    return quote;
  };

  server.get('/v3/web3wallet/swap/solana/quote', async (request) => {
    const fields = request.query as Fields;
    const account = await begin(request, fields.wallet_id);
    const coin = coinOf('solana');
    // What can be swapped once the fee is set aside. If the balance were 1,000,000 and the fee
    // 5,000, a wish for 1,000,000 would become a swap of 995,000, and `checkBalance` would later
    // find exactly the 1,000,000 it needs. Any smaller wish is taken as it is.
    const most = (await chains.balance(coin, web3.addressOn(account, coin))) - SOLANA_FEE;
    const wanted = toUnits(fields.in_amount, tokenOf(fields.in_token_id).decimals);
    // Whoever swaps all of the coin pays the fee out of it.
    const isAll = tokenOf(fields.in_token_id) === coin && wanted === most + SOLANA_FEE;
    const { atLeast: _, ...swap } = await swapOf(
      account,
      fields,
      isAll ? toText(most, coin.decimals) : fields.in_amount,
    );
    if (swap.chain !== 'solana') throw noRoute();
    // The random id makes the text differ even for two equal swaps in the same millisecond, so one
    // quote can't replace another in the map.
    const [id, until] = [randomUUID(), exchange.clock.now() + QUOTE_MS];
    const { in_token, out_token, ...more } = sidesOf(swap);
    const base_64_transaction = Buffer.from(JSON.stringify({ id, until, in_token, out_token })).toString('base64');
    // The swap itself stays on the server. The text is only a key to it and is never decoded here.
    quoted.set(base_64_transaction, { id, account: account.id, swap, until });
    const optimized_slippage = '0.5';
    return v3({ in_token, out_token, ...more, base_64_transaction, raw_quote_id: id, optimized_slippage });
  });

  server.post('/v3/web3wallet/transaction/solana/fees/swap', async (request) => {
    const { wallet_id, data } = payload(request) as { wallet_id?: string; data?: Fields };
    // Called only for its refusal: the fee is fixed, but it is told only for a quote that still
    // holds.
    find(data?.base_64_transaction, await begin(request, wallet_id));
    return v3({ fee: toText(SOLANA_FEE, coinOf('solana').decimals), fiat_price: coinPrice('solana') });
  });

  /** Whatever else the request says, the text alone is carried out. */
  server.post('/v3/web3wallet/transaction/solana/swap', async (request) => {
    const fields = payload(request);
    const account = await begin(request, fields.wallet_id);
    const { id, swap, until } = find(fields.base_64_transaction, account);
    if (id !== fields.raw_quote_id) throw tooLate();
    // The balance may have changed since the quote, so it is checked again. The amounts are those
    // of the stored quote, while the slippage in the deed is taken from this request. `until` goes
    // along to the payment.
    await checkBalance(swap, SOLANA_FEE);
    return answer(payments.prepareOnSolana(account, { ...swap, slippage: String(fields.slippage) }, SOLANA_FEE, until));
  });
}
