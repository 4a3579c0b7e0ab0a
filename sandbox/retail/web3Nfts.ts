/*
 * Lists the NFTs in a customer's web3 wallet, singly or by collection, and lets them show or hide
 * a collection. Both lists go through held, which applies the query's filters before pages are
 * cut, so page counts fit what was asked for.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { collections } from '../rules/web3/nfts.ts';
import { collectionRecord, inWeb3, nftRecord, pageOf } from './web3Records.ts';

type Filter = { collection_id?: string; token_id?: string; is_shown?: string };

/** The NFTs of a web3 wallet, and their collections. */
export function web3Nfts(server: FastifyInstance, exchange: Exchange) {
  // The flag is compared as text: "false" gives the hidden ones, and leaving it out gives both.
  const held = async (account: Account, { collection_id, token_id, is_shown }: Filter) =>
    (await exchange.web3.nftsOf(account)).filter(
      ({ nft, isShown }) =>
        (!collection_id || nft.collection.id === collection_id) &&
        (!token_id || String(nft.tokenId) === token_id) &&
        (!is_shown || String(isShown) === is_shown),
    );
  const filterOf = (request: FastifyRequest) => request.query as Filter;

  server.get('/v3/web3wallet/nfts/:wallet', async (request) => {
    const own = await held(inWeb3(exchange, request), filterOf(request));
    const { entries, pagination } = pageOf(own, request);
    return v3({ nfts: entries.map(({ nft, units }) => nftRecord(exchange, request, nft, units)), pagination });
  });

  server.get('/v3/web3wallet/nft-collection/:wallet', async (request) => {
    // Groups exist only for collections with at least one NFT left after filtering, which is why
    // the first element below may be taken without a check.
    const own = Object.groupBy(
      await held(inWeb3(exchange, request), filterOf(request)),
      ({ nft }) => nft.collection.id,
    );
    const { entries, pagination } = pageOf(
      collections.filter(({ id }) => own[id]),
      request,
    );
    // The flag is set per collection, so its first NFT speaks for the rest. The count is of
    // different NFTs, not of units.
    const records = entries.map((collection) => ({
      ...collectionRecord(exchange, request, collection),
      is_shown: own[collection.id]![0]!.isShown,
      nft_count: own[collection.id]!.length,
    }));
    return v3({ collections: records, pagination });
  });

  server.post('/v3/web3wallet/nft-collections/:wallet/show', async (request) => {
    const { collection_id, show } = payload(request);
    const collection = collections.find(({ id }) => id === collection_id);
    // Anything but a true boolean hides the collection, even the text "true". An unknown
    // collection changes nothing.
    if (collection) exchange.web3.walletOf(inWeb3(exchange, request))?.shown.set(collection, show === true);
    return v3({});
  });
}
