/*
 * Runs the predicate from `matches` over four made-up NFTs and compares the positions of those it
 * keeps with the expected ones.
 */
import type { W3WNft } from 'modules/web3-wallet/core/public';
import { matches } from './matches';

const nft = (name: string | undefined, collection: string | undefined, blockchain: string) =>
  ({ name, collection: { name: collection, blockchain: { name: blockchain } } }) as W3WNft;

/**
 * The third has neither name, so any keyword that isn't blank drops it. The fourth has its network
 * in lower case, which 'Ethereum' doesn't find: networks are compared exactly.
 */
const owned = [
  nft('APE #1', 'Kawan', 'Ethereum'),
  nft('#7', 'Bored ape', 'Solana'),
  nft(undefined, undefined, 'Ethereum'),
  nft('Batik', 'Nusantara', 'ethereum'),
];

test.each([
  [{ keyword: ' Ape ' }, [0, 1]],
  [{ keyword: 'ape', blockchain: 'Solana' }, [1]],
  [{ blockchain: 'Ethereum' }, [0, 2]],
  [{ keyword: '', blockchain: '' }, [0, 1, 2, 3]],
])('%j finds %j', (search, found) => {
  expect(owned.filter(matches(search)).map((each) => owned.indexOf(each))).toEqual(found);
});
