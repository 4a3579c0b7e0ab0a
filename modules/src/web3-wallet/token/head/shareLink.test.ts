/**
 * Checks which address shareLinkOf gives out, with a mocked link service whose answer each case
 * sets here before it asks.
 */
const service = { link: '' };
jest.mock('packages/platform/attribution', () => ({
  attribution: {
    async createLink(asked: object) {
      if (!service.link) throw new Error('No link can be made');
      // A link ending in '?' gets the asked fields as its query, which makes it a long link to
      // isLongLink; others come back unchanged.
      return `${service.link}${service.link.endsWith('?') ? new URLSearchParams({ ...asked }) : ''}`;
    },
  },
}));

Object.assign(process.env, {
  EXPO_PUBLIC_APPSFLYER_BRANDED_DOMAIN: 'go.dovra.test',
  EXPO_PUBLIC_APPSFLYER_ONELINK_HOST: 'short.test',
  EXPO_PUBLIC_APPSFLYER_ONELINK_TEMPLATE_KEY: 'k7',
});
/**
 * Required here because an import would be hoisted above the environment values set before it.
 */
const { shareLinkOf } = require('./shareLink') as typeof import('./shareLink');

const coin = { id: '12', blockchain: { id: 'ethereum_mainnet' } };
/**
 * The space shows that the contract is encoded, as %20.
 */
const token = { ...coin, contract_address: '0xab c' };

test.each([
  ['a short link', coin, 'https://short.test/k7/x1', 'https://go.dovra.test/k7/x1'],
  ['the address of a contract', token, 'https://short.test/k7/x1', 'https://go.dovra.test/k7/x1?ca=0xab%20c'],
  ['its own name for a long link', coin, 'https://short.test/k7?', 'https://go.dovra.test/k7/web3-token-ethereum-12'],
  ['the page itself without a link', token, '', 'http://localhost/web3wallet/token/ethereum_mainnet/12'],
])('a token is shared by %s', async (_how, shared, link, expected) => {
  service.link = link;
  expect(await shareLinkOf(shared)).toBe(expected);
});
