/*
 * Prepares transfers of tokens and NFTs on EVM chains and Solana, tells their fees, checks
 * addresses and prepares cancellations. `deedOf` turns a request into a transfer with resolved
 * asset, addresses and units, `checkBalance` holds it against the wallet, and `payments` makes the
 * payment. `once` wraps those steps and remembers the payment in memory, so a repeated request
 * gets the same ids. The fee routes stop after `deedOf` and prepare no payment.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText, toUnits } from '../rules/amounts.ts';
import { type Deed, isNft } from '../rules/web3/chains.ts';
import { type Nft, nfts } from '../rules/web3/nfts.ts';
import type { Payment } from '../rules/web3/payments.ts';
import { type Blockchain, blockchains, coinOf, type Token } from '../rules/web3/tokens.ts';
import { noWallet } from '../rules/web3/web3.ts';
import { isAddressOn } from './addresses.ts';
import { COIN, type Gas, priceText, refuse, SOLANA_FEE, tooLittle, web3Fees } from './web3Fees.ts';
import { chainOf, inWeb3, tokenOf } from './web3Records.ts';

type Fields = Record<string, unknown>;

/** Sends of tokens and NFTs, what they cost, and how they are taken back. Only a signature carries them out. */
export function web3Transfers(server: FastifyInstance, exchange: Exchange) {
  const { web3 } = exchange;
  const { chains, payments } = web3;
  const { coinPrice, levels, pricesOf } = web3Fees(exchange);

  function nftOf(id: unknown): Nft {
    // Compared as text, so the id fits whether it came as 7 or as '7'.
    const nft = nfts.find((known) => String(known.id) === String(id));
    if (nft) return nft;
    throw refuse('err_unknown_nft', "We don't know this NFT.", 'NFT ini tidak dikenal.');
  }

  /** The same request twice is one: whoever asks again gets the first answer. */
  const known = new Map<string, Payment>();
  async function once(account: Account, fields: Fields, prepare: () => Promise<Payment>) {
    // The account is part of the key, so two customers who happen to send the same idempotency key
    // don't get each other's payment. When `prepare` throws, nothing is remembered and the same
    // key can be tried again.
    const key = `${account.id} ${fields.idempotency_key}`;
    const payment = known.get(key) ?? (await prepare());
    known.set(key, payment);
    return v3({ dovra_transaction_id: payment.id, vendor_transaction_id: payment.vendorId });
  }

  const chainOfAsset = (asset: Token | Nft): Blockchain => (isNft(asset) ? asset.collection : asset).chain;

  // Order matters: the wallet is checked first, then the chains are started, and only then are
  // assets and balances looked up. `fee` is used for the amount 'max' of a native coin and nowhere
  // else.
  async function deedOf(account: Account, fields: Fields, fee = 0n): Promise<Deed & { kind: 'transfer' }> {
    const wallet = web3.walletOf(account);
    if (!wallet || wallet.id !== fields.wallet_id) throw noWallet();
    await chains.begin();
    const asset = fields.nft_id === undefined ? tokenOf(fields.token_id) : nftOf(fields.nft_id);
    const chain = chainOfAsset(asset);
    const from = web3.addressOn(account, { chain });
    const to = String(fields.to);
    if (!isAddressOn(to, chain)) {
      const { name } = blockchains[chain];
      throw refuse('err_invalid_address', `This is no address on ${name}.`, `Ini bukan alamat di ${name}.`);
    }
    // NFTs are counted in whole pieces, so a fraction of one is refused below as too fine.
    const decimals = isNft(asset) ? 0 : asset.decimals;
    const amount = String(fields.amount);
    if (amount === 'max') {
      const all = await chains.balance(asset as Token, from);
      // The fee is paid in the native coin, so only there must it be left over: of 1,000,000 units
      // with a fee of 5,000, 'max' sends 995,000. Any other token is sent whole. If nothing
      // remains, the transfer is refused instead of sending zero.
      const units = (asset as Token).isNative ? all - fee : all;
      if (units <= 0n) throw tooLittle();
      return { kind: 'transfer', chain, from, to, asset, units };
    }
    const units = toUnits(amount, decimals);
    // The amount is read with the token's decimals and again with 40, and the texts must agree.
    // With 2 decimals '1.234' comes back as '1.23' the first time and '1.234' the second, so it is
    // refused and not silently shortened.
    if (toText(units, decimals) !== toText(toUnits(amount, 40), 40)) {
      const text = `${decimals} decimals`;
      throw refuse('err_too_fine', `This token has ${text} at most.`, `Token ini paling banyak punya ${text}.`);
    }
    if (units <= 0n) throw refuse('err_invalid_amount', 'Check the amount.', 'Cek lagi jumlahnya.');
    return { kind: 'transfer', chain, from, to, asset, units };
  }

  async function checkBalance(
    account: Account,
    { asset, chain, from, units }: Deed & { kind: 'transfer' },
    fee: bigint,
  ) {
    // An NFT that isn't among the wallet's own counts as zero pieces held.
    const held = isNft(asset)
      ? ((await web3.nftsOf(account)).find(({ nft }) => nft === asset)?.units ?? 0n)
      : await chains.balance(asset, from);
    const coins = await chains.balance(coinOf(chain), from);
    const isCoin = !isNft(asset) && asset.isNative;
    // The coin has to cover the fee in any case, and the units too when it is the coin that is
    // sent: 5 units with a fee of 1 need 6.
    if (units > held || coins < fee + (isCoin ? units : 0n)) throw tooLittle();
  }

  const onEvm = async (request: FastifyRequest) => {
    const account = inWeb3(exchange, request);
    const fields = payload(request);
    return once(account, fields, async () => {
      const deed = await deedOf(account, fields);
      // The sender and the network that the client names must match those derived from the asset
      // and the account. A client that shows the wrong network is stopped here, before prices or a
      // payment are made.
      if (deed.chain === 'solana' || deed.from !== fields.from || blockchains[deed.chain].name !== fields.network) {
        throw refuse('err_wrong_network', 'Check the network.', 'Cek lagi jaringannya.');
      }
      const { limit, prices, most } = pricesOf(deed.chain, fields.gas as Gas);
      await checkBalance(account, deed, most);
      const call = chains.callFor(deed.asset, deed.from, deed.to, deed.units);
      return payments.prepare(account, deed, call, limit, prices);
    });
  };
  // Both paths share a handler, since `deedOf` tells tokens and NFTs apart by whether `nft_id` is
  // present.
  server.post('/v3/web3wallet/transaction/ft/transfer', onEvm);
  server.post('/v3/web3wallet/transaction/nft/transfer', onEvm);

  const onSolana = async (request: FastifyRequest) => {
    const account = inWeb3(exchange, request);
    const fields = payload(request);
    return once(account, fields, async () => {
      // The fee is fixed and known beforehand, so 'max' can leave room for it and then pass the
      // balance check exactly.
      const deed = await deedOf(account, fields, SOLANA_FEE);
      if (deed.chain !== 'solana') throw refuse('err_wrong_network', 'Check the network.', 'Cek lagi jaringannya.');
      await checkBalance(account, deed, SOLANA_FEE);
      return payments.prepareOnSolana(account, deed, SOLANA_FEE);
    });
  };
  server.post('/v3/web3wallet/transaction/solana/ft/transfer', onSolana);
  server.post('/v3/web3wallet/transaction/solana/nft/transfer', onSolana);

  server.post('/v3/web3wallet/address/validate', async (request) => {
    inWeb3(exchange, request);
    const { address, blockchain_id } = payload(request);
    return v3({ is_valid: isAddressOn(address, chainOf(blockchain_id)) });
  });

  server.post('/v3/web3wallet/transaction/fees/evm', async (request) => {
    const account = inWeb3(exchange, request);
    const fields = payload(request);
    const chain = chainOf(fields.blockchain_id);
    const { asset, from, to, units } = await deedOf(account, fields);
    if (chain === 'solana') throw refuse('err_wrong_network', 'Check the network.', 'Cek lagi jaringannya.');
    const call = chains.callFor(asset, from, to, units);
    // A failed estimate is refused, unlike for swaps, where a usual figure takes its place.
    // Afterwards a plain send of the coin, with data '0x', keeps its exact estimate, such as
    // 21,000, while a contract call of 50,000 gets 57,500.
    const gas = await chains.evm[chain].gasFor(from, call).catch(() => {
      throw refuse(
        'err_would_fail',
        'This transfer would fail. Check the amount and your balance.',
        'Transfer ini akan gagal. Cek lagi jumlah dan saldo kamu.',
      );
    });
    // A contract may need a little more by the time it is asked.
    const gas_limit = Number(call.data === '0x' ? gas : (gas * 115n) / 100n);
    const { id, symbol } = coinOf(chain);
    const native_token = { id, symbol, decimal: COIN };
    return v3({ ...(await levels(chain)), gas_limit, fiat_price: coinPrice(chain), native_token });
  });

  server.post('/v3/web3wallet/transaction/solana/fees/transfer', async (request) => {
    // The deed is built only for its refusals, so a wrong address or amount already shows when the
    // fee is asked; the fee doesn't depend on it.
    await deedOf(inWeb3(exchange, request), payload(request));
    return v3({ fee: toText(SOLANA_FEE, coinOf('solana').decimals), fiat_price: coinPrice('solana') });
  });

  server.post('/v3/web3wallet/transaction/cancellation', async (request) => {
    const account = inWeb3(exchange, request);
    const payment = payments.find(account, payload(request).transaction_id);
    if (!payment) throw refuse('err_unknown_transaction', "We can't find this.", 'Transaksi ini tidak ditemukan.');
    // Cancelling gives an id, limit and prices of its own, which the client needs to sign. Legacy
    // prices are recognised by `gasPrice`; otherwise the fee is told by its maximum per gas.
    const { vendorId, limit, prices } = payments.cancel(payment);
    const { chain } = payment.deed;
    return v3({
      vendor_transaction_id: vendorId,
      gas: {
        network_type: 'gasPrice' in prices ? 'legacy' : 'dynamic',
        limit: Number(limit),
        ...('gasPrice' in prices
          ? { price: priceText(prices.gasPrice) }
          : { max_fee_per_gas: priceText(prices.maxFeePerGas) }),
        price_per_unit: coinPrice(chain),
        native_token_symbol: coinOf(chain).symbol,
      },
    });
  });
}
