import type { FastifyInstance, FastifyRequest } from 'fastify';
import { toText } from '../amounts.ts';
import { v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { isNft, type Movement } from '../web3/chains.ts';
import { blockchains } from '../web3/tokens.ts';
import { blockchainRecord, inWeb3, nftRecord, pageOf, tokenRecord } from './web3Records.ts';

type Filter = { blockchain_id?: string; token_id?: string; tx_type?: string };

const statuses = { waits: 'PENDING', done: 'COMPLETED', failed: 'FAILED' };

/** What has happened in a web3 wallet, as its chains tell it. */
export function web3History(server: FastifyInstance, exchange: Exchange) {
  function record(request: FastifyRequest, movement: Movement & { isIncoming: boolean }) {
    const { id, chain, from, to, asset, units, time, state, isIncoming } = movement;
    const way = isIncoming ? 'RECEIVE' : 'SEND';
    return {
      transaction: {
        id,
        transaction_type: `${way}_${isNft(asset) ? 'NFT' : 'FT'}`,
        transaction_status: statuses[state],
        created_at: new Date(time).toISOString(),
        blockchain: blockchainRecord(request, chain),
      },
      ...(isNft(asset)
        ? { nfts: [{ amount: toText(units, 0), from, to, nft: nftRecord(exchange, request, asset, units) }] }
        : {
            tokens: [{ amount: toText(units, asset.decimals), from, to, token: tokenRecord(exchange, request, asset) }],
          }),
    };
  }

  server.get('/v3/web3wallet/transaction/history/:wallet', async (request) => {
    const { blockchain_id, token_id, tx_type } = request.query as Filter;
    const all = await exchange.web3.movements(inWeb3(exchange, request));
    const wanted = all.filter(
      ({ chain, asset, isIncoming }) =>
        (!blockchain_id || blockchains[chain].id === blockchain_id) &&
        (!token_id || (!isNft(asset) && String(asset.id) === token_id)) &&
        (!tx_type || tx_type === 'all' || tx_type === (isIncoming ? 'receive' : 'send')),
    );
    const { entries, pagination } = pageOf(wanted, request, 0);
    return v3({ transactions: entries.map((movement) => record(request, movement)), pagination });
  });
}
