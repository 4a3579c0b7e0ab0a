/*
 * Prepares what dapps ask a web3 wallet to sign, on two EVM chains and on Solana. The POST
 * handlers start with begin, which settles the account and the wallet before anything else is
 * read. Messages go to signatures.ask, and their signature is fetched later by id. Contract calls
 * are first tried or parsed to learn which balances would change; the payment is then prepared
 * with these changes, and summaryOf turns them into what the customer sees before agreeing.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { languageOf, payload, Refusal, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { digestOfData, digestOfText } from '../rules/chains/messages.ts';
import { isNft } from '../rules/web3/chains.ts';
import { plain } from '../rules/web3/facts.ts';
import type { Payment } from '../rules/web3/payments.ts';
import { readTransaction } from '../rules/web3/solanaTransactions.ts';
import { blockchains, coinOf, type EvmBlockchain, tokens } from '../rules/web3/tokens.ts';
import { type Trial, tryCall } from '../rules/web3/tryCall.ts';
import { noWallet } from '../rules/web3/web3.ts';
import { COIN, type Gas, refuse, SOLANA_FEE, web3Fees } from './web3Fees.ts';
import { inWeb3, nftRecord, tokenRecord } from './web3Records.ts';

/**
 * Values come straight from the request body, hence unknown: handlers convert or compare them
 * before use.
 */
type Fields = Record<string, unknown>;

/** For a call that fails when it is tried. */
const USUAL_GAS = 200_000n;

/**
 * Pairs of title and description. The descriptions under unlimited end in a colon and a space
 * because risk appends the name of the address to them.
 */
const texts = {
  permission: {
    en: ['A permission', 'The site may use some of your tokens from now on.'],
    id: ['Sebuah izin', 'Situs ini boleh memakai sebagian token kamu mulai sekarang.'],
  },
  unlimited: {
    en: ['It could take everything', 'An address that we do not know could take all of this from your wallet: '],
    id: ['Semuanya bisa diambil', 'Alamat yang tidak kami kenal bisa mengambil semua ini dari wallet kamu: '],
  },
};

/** What dapps want signed: what it would do, what it costs, and the signatures themselves. */
export function web3Dapps(server: FastifyInstance, exchange: Exchange) {
  const { web3 } = exchange;
  const { chains, payments, signatures } = web3;
  const { coinPrice, levels, pricesOf } = web3Fees(exchange);

  // The order matters: the session is checked first, then that wallet_id is that of the customer's
  // own wallet, and then chains.begin is awaited, so that handlers reach the chains after it.
  async function begin(request: FastifyRequest): Promise<{ account: Account; fields: Fields }> {
    const account = inWeb3(exchange, request);
    const fields = payload(request);
    if (web3.walletOf(account)?.id !== fields.wallet_id) throw noWallet();
    await chains.begin();
    return { account, fields };
  }

  /** Dapps call a chain by its number. */
  function chainOf(number: unknown): EvmBlockchain {
    // The comparison is strict and between texts, so a chain number sent as a JSON number is
    // refused. Solana is not among the names, as its requests have routes of their own.
    const found = (['ethereum', 'optimism'] as const).find((name) => String(blockchains[name].chainId) === number);
    if (found) return found;
    throw refuse('err_unknown_network', "We don't know this network.", 'Jaringan ini tidak dikenal.');
  }

  // Payments and signature requests both have these two fields, so one shape serves both kinds of
  // answer.
  const ids = ({ id, vendorId }: Pick<Payment, 'id' | 'vendorId'>) => ({
    dovra_transaction_id: id,
    vendor_transaction_id: vendorId,
  });

  server.post('/v3/web3wallet/transaction/sign-message', async (request) => {
    const { account, fields } = await begin(request);
    // Called for its refusal alone: an unknown network ends the request before a signature is
    // asked for.
    chainOf(fields.network);
    const text = String(fields.data);
    // With personal_sign the text itself is digested. Any other signing type must carry JSON, and
    // JSON.parse throws if it does not.
    const digest = fields.signing_type === 'personal_sign' ? digestOfText(text) : digestOfData(JSON.parse(text));
    return v3(ids(signatures.ask(account, 'ecdsa', digest, exchange.clock.now())));
  });

  server.get('/v3/web3wallet/transaction/sign-message/signed-value/:id', async (request) => {
    const account = inWeb3(exchange, request);
    // An unknown id and a request still waiting for its signature both give undefined here, and so
    // the same 404.
    const signature = signatures.find(account, (request.params as { id: string }).id)?.value;
    if (signature) return v3({ signature: signature.toString('base64') });
    throw new Refusal(404, 'err_not_signed', { en: 'This is not signed yet.', id: 'Ini belum ditandatangani.' });
  });

  server.post('/v3/web3wallet/transaction/solana/sign-message', async (request) => {
    const { account, fields } = await begin(request);
    // Here the message itself is handed on as hex, not a digest of it as in the ECDSA route.
    const bytes = Buffer.from(String(fields.data), 'base64').toString('hex');
    return v3(ids(signatures.ask(account, 'eddsa', bytes, exchange.clock.now())));
  });

  function summaryOf(request: FastifyRequest, { hasFailed, changes, permissions }: Trial) {
    // Units carry a sign, and diff keeps it. The NFT record gets a fixed 1n, so its own amount
    // says nothing about how many move.
    const balance_changes = changes.map(({ asset, units }) =>
      isNft(asset)
        ? { diff: String(units), nft: nftRecord(exchange, request, asset, 1n) }
        : {
            diff: toText(units, asset.decimals),
            token: tokenRecord(exchange, request, asset),
            prices: { price: plain(web3.price(asset) ?? 0, 10) },
          },
    );
    const language = languageOf(request);
    const risk = (severity: string, [title, description]: string[], name = '') => ({
      severity,
      title,
      description: description + name,
    });
    // A limited permission gives one low risk. An unlimited one gives two, the low one and a high
    // one that names who may take the tokens.
    const risks = permissions.flatMap(({ name, isUnlimited }) => [
      risk('low', texts.permission[language]),
      ...(isUnlimited ? [risk('high', texts.unlimited[language], name)] : []),
    ]);
    const simulation = { status: hasFailed ? 'REVERTED' : 'SUCCESS' };
    return { effects: { balance_changes }, firewall: { risks }, simulation };
  }

  // A missing or empty value counts as 0, and missing data as '0x', a call without data. BigInt
  // throws on a value such as "1.5", so amounts must be whole numbers in the smallest unit.
  const callOf = (fields: Fields, value: unknown) => ({
    to: String(fields.to ?? fields.contract_address),
    value: BigInt(String(value || 0)),
    data: String(fields.data ?? '0x'),
  });

  server.post('/v3/web3wallet/transaction/contract-call/fees/evm', async (request) => {
    const { account, fields } = await begin(request);
    const chain = chainOf(fields.blockchain_id);
    const call = callOf(fields, fields.amount_in_wei);
    // The limit gets 15 per cent on top when there is data, since a contract may need more gas
    // later than it did in the estimate. A failed estimate thus gives 200000 * 115 / 100 = 230000,
    // while a plain transfer keeps its exact figure.
    const gas = await chains.evm[chain].gasFor(web3.addressOn(account, { chain }), call).catch(() => USUAL_GAS);
    const { symbol } = coinOf(chain);
    return v3({
      ...(await levels(chain)),
      gas_limit: Number(call.data === '0x' ? gas : (gas * 115n) / 100n),
      fiat_price: coinPrice(chain),
      native_token: { symbol, decimal: COIN },
    });
  });

  server.post('/v3/web3wallet/transaction/contract-call', async (request) => {
    const { account, fields } = await begin(request);
    const chain = chainOf(fields.network);
    const from = web3.addressOn(account, { chain });
    // Compared in lower case, because EVM addresses may mix cases as a checksum and still be the
    // same address.
    if (String(fields.from).toLowerCase() !== from.toLowerCase()) throw noWallet();
    const call = callOf(fields, fields.value);
    // Throws on an invalid fee, so it comes before the trial and before a payment exists.
    const { limit, prices } = pricesOf(chain, fields.gas as Gas);
    // A call that fails in the trial is still prepared; the customer learns of it from the status
    // REVERTED in the summary.
    const trial = await tryCall(chains, chain, from, call);
    const deed = { kind: 'call', chain, from, to: call.to, changes: trial.changes } as const;
    return v3({ ...ids(payments.prepare(account, deed, call, limit, prices)), summary: summaryOf(request, trial) });
  });

  // Unreadable bytes and a transaction that does not name the customer's address among its signers
  // end in the same refusal. Past it, callers can rely on the parsed fields and on from.
  function solanaCall(account: Account, { data }: Fields) {
    const bytes = Buffer.from(String((data as { transaction?: string })?.transaction), 'base64');
    const transaction = readTransaction(bytes);
    const from = web3.addressOn(account, { chain: 'solana' });
    if (transaction?.signers.includes(from)) return { ...transaction, from };
    throw refuse('err_invalid_transaction', "We can't read this.", 'Transaksi ini tidak bisa dibaca.');
  }

  server.post('/v3/web3wallet/transaction/solana/fees/contract-call', async (request) => {
    const { account, fields } = await begin(request);
    // The result is dropped: the fee is fixed, and the call serves to refuse what could not be
    // signed anyway.
    solanaCall(account, fields);
    const { symbol, decimals } = coinOf('solana');
    return v3({
      fee: toText(SOLANA_FEE, decimals),
      fiat_price: coinPrice('solana'),
      native_token: { symbol },
    });
  });

  server.post('/v3/web3wallet/transaction/solana/contract-call', async (request) => {
    const { account, fields } = await begin(request);
    const { from, signed, transfers } = solanaCall(account, fields);
    // Keeps transfers that touch the customer's address in the coin or a known token, and gives
    // them a sign: sending 50 units becomes -50, receiving them 50. A transfer to oneself counts
    // as sent, since from is checked first.
    const changes = transfers.flatMap((transfer) => {
      const asset = transfer.token
        ? tokens.find((token) => token.chain === 'solana' && chains.contractOf(token) === transfer.token)
        : coinOf('solana');
      if (!asset || (transfer.from !== from && transfer.to !== from)) return [];
      return { asset, units: transfer.from === from ? -transfer.units : transfer.units };
    });
    // Promise.all keeps the order, so held[index] below belongs to changes[index]. With 100 units
    // held, a change of -120 gives -20, and the summary says REVERTED.
    const held = await Promise.all(changes.map(({ asset }) => chains.balance(asset, from)));
    const hasFailed = changes.some(({ units }, index) => held[index]! + units < 0n);
    // Without any transfer there is no recipient to name, so the customer's own address stands in.
    const deed = { kind: 'call', chain: 'solana', from, to: transfers[0]?.to ?? from, changes } as const;
    const payment = payments.prepareBytesOnSolana(account, deed, SOLANA_FEE, signed.toString('hex'));
    return v3({ ...ids(payment), summary: summaryOf(request, { hasFailed, changes, permissions: [] }) });
  });
}
