/*
 * Checks that getAddress followed by cleanAddress, the order AddressField uses for a scan, leaves
 * just the address to pay, or an empty string if there is none.
 */
import { cleanAddress, getAddress } from './scannedAddress';

const target = '0x52908400098527886E0F7030069857D2E4169EE7';
/**
 * Differs from `target`, which is the token's contract in the transfer link, so that mixing up the
 * two fails the test.
 */
const recipient = '0x8617E340B3D01FA5F11F306F4090FD50E238070D';

test.each([
  ['a plain address', target, target],
  ['a link to an address, with chain and amount', `ethereum:${target}@1?value=2.014e18`, target],
  ['a link that moves a token', `ethereum:${target}@1/transfer?address=${recipient}&uint256=1`, recipient],
  ['a link to nobody', 'ethereum:0x12', ''],
  ['another network', 'bitcoin:bc1qar0?amount=1', 'bc1qar0'],
  ['a scheme alone', 'bitcoin:', ''],
  ['details without a scheme', 'rP1?dt=12', 'rP1'],
])('%s leads to the address that gets the money', (_, scanned, address) => {
  expect(cleanAddress(getAddress(scanned))).toBe(address);
});
