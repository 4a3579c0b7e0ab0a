/*
 * Answers what moved into and out of the professional area, where to deposit, and what the other
 * transfers cost. History and detail both read the customer's movements from fundsOf and only
 * filter or search them, so nothing is written here. Deposit addresses are given only for networks
 * that the asked coin has.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { depositAddress } from '../retail/addresses.ts';
import { type NetworkName, networks } from '../rules/networks.ts';
import { fundsOf } from '../rules/proFunds.ts';
import { proCustomer } from './signed.ts';

const paramsOf = <Params>(request: FastifyRequest) => (request.body as { params: Params }).params;

/** Under which name each kind of movement stands in an answer. */
const lists = {
  deposits: ['DEPOSIT', 'OFFCHAIN_DEPOSIT', 'FIAT_DEPOSIT'],
  withdrawals: ['WITHDRAWAL', 'OFFCHAIN_WITHDRAWAL', 'FIAT_WITHDRAWAL'],
  internal_deposits: ['INTERNAL_DEPOSIT'],
  internal_withdrawals: ['INTERNAL_WITHDRAWAL'],
  internal_deposit_perps: ['INTERNAL_DEPOSIT_PERPS'],
  internal_withdrawal_perps: ['INTERNAL_WITHDRAWAL_PERPS'],
};

/** What a withdrawal to a bank costs, in rupiah. */
export const FIAT_FEE = 6500;

/** Money on its way into the professional area and out of it. */
export function proFunds(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });

  server.post('/v1/fe-api/get-funding-history', async (request) => {
    const account = proCustomer(exchange, request);
    type Wanted = { from: number; to: number; page_size: number; type: string[]; status?: string };
    const { from, to, page_size, type, status } = paramsOf<Wanted>(request);
    // Both ends of the time range are included. The cut to page_size comes after the filters, so
    // it counts matching movements, and it holds for all kinds together: with a size of 2 and a
    // deposit and a withdrawal in front, each list gets one entry.
    const found = fundsOf(exchange, account)
      .filter((entry) => type.includes(entry.type) && entry.created_at >= from && entry.created_at <= to)
      .filter((entry) => !status || entry.status === status)
      .slice(0, page_size);
    // Every list is present in the answer, if need be empty. A kind that stands in none of the
    // lists would use up places on the page without being shown, so a new kind has to be entered
    // there too.
    const named = Object.entries(lists).map(([name, kinds]) => [
      name,
      found.filter((entry) => kinds.includes(entry.type)),
    ]);
    return answer(Object.fromEntries(named));
  });
  server.post('/v1/fe-api/get-funding-detail', async (request) => {
    const account = proCustomer(exchange, request);
    // The names of the params don't matter, only their values. The first movement with any field
    // equal to one of them is the answer, and fields are compared as text, so a number matches its
    // written form.
    const ids = Object.values(paramsOf<Record<string, string>>(request));
    const entry = fundsOf(exchange, account).find((each) =>
      Object.values(each).some((value) => ids.includes(String(value))),
    );
    if (entry) return answer(entry);
    throw new Refusal(404, 'err_not_found', {
      en: "We couldn't find this transaction.",
      id: 'Transaksi tidak ditemukan.',
    });
  });

  server.post('/v1/fe-api/get-deposit-address', async (request) => {
    const account = proCustomer(exchange, request);
    const { asset, network } = paramsOf<{ asset: string; network: string }>(request);
    // The request names the blockchain, but the address is made for the network's own key, so this
    // translates one into the other. Searching the coin's networks alone also refuses a network
    // that exists but doesn't carry this asset.
    const name = exchange
      .coin(asset)
      .networks.map((each) => each.name)
      .find((each: NetworkName) => networks[each].blockchain === network);
    if (name) return answer(depositAddress(account, name));
    throw new Refusal(400, 'err_unknown_network', {
      en: `${asset} doesn't come by this network.`,
      id: `${asset} tidak lewat jaringan ini.`,
    });
  });
  server.get('/v1/public/get-other-transfer-fees', async () =>
    answer({ idrt_fee_percentage: '0.5', fiat_withdrawal_fee: String(FIAT_FEE) }),
  );
}
