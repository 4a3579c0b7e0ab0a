/**
 * @jest-environment node
 */
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { callData, encodeValues, keccak, toAddress, wordsOf } from './abi.ts';
import contracts from './contracts.json';
import { EvmChain } from './evmChain.ts';
import { digestOf, signed, type Transaction } from './transactions.ts';

/**
 * A fixed key gives the owner the same address in each run.
 */
const secret = new Uint8Array(32).fill(7);
/**
 * The uncompressed public key starts with a byte that only marks its form; the address is the last
 * 20 bytes of the hash of the rest.
 */
const owner = toAddress(`0x${keccak(secp256k1.getPublicKey(secret, false).slice(1)).slice(-40)}`);

function sign(transaction: Transaction): string {
  const digest = Buffer.from(digestOf(transaction), 'hex');
  // The digest is a hash already and must not be hashed again. The recovered format keeps the
  // recovery number, which the signed transaction has to carry.
  const bytes = secp256k1.sign(digest, secret, { prehash: false, format: 'recovered' });
  const { r, s, recovery } = secp256k1.Signature.fromBytes(bytes, 'recovered');
  return signed(transaction, { r, s, recovery: recovery! });
}

test.each([
  ['a chain whose fees have a tip', 31_001, [], { maxFeePerGas: 5_000_000_000n, maxPriorityFeePerGas: 1n }],
  ['a chain with one gas price', 31_002, ['--hardfork', 'berlin', '--gas-price', '5000000'], { gasPrice: 5_000_000n }],
] as const)('a token moves, and is swapped, by the signature of its owner: %s', async (_, chainId, options, fees) => {
  const chain = new EvmChain(chainId, [...options]);
  try {
    const friend = toAddress(5n);
    const deploy = async (code: string, types: string[] = [], values: Parameters<typeof encodeValues>[1] = []) => {
      // Constructor values stand directly behind the contract's code. The chain makes no block by
      // itself, so the receipt with the address can be read only after mining.
      const hash = await chain.pay({ data: code + encodeValues(types, values) });
      await chain.mine(Date.now());
      return (await chain.rpc<{ contractAddress: string }>('eth_getTransactionReceipt', hash)).contractAddress;
    };
    const token = await deploy(
      contracts.Token,
      ['string', 'string', 'uint8', 'uint256'],
      ['Dollar', 'USD', 6, 10n ** 15n],
    );
    const pool = await deploy(contracts.Pool);
    await chain.pay({ to: token, data: callData('transfer(address,uint256)', owner, 100n) });
    await chain.pay({ to: owner, value: 10n ** 18n });
    await chain.pay({ to: pool, value: 10n ** 18n });
    await chain.pay({ to: pool, data: callData('setDepth(uint256)', 10n ** 18n) });
    await chain.pay({ to: pool, data: callData('setPrice(address,uint256)', token, 2n * 10n ** 18n) });
    await chain.pay({ to: pool, data: callData('setPrice(address,uint256)', toAddress(0n), 10n ** 18n) });
    await chain.mine(Date.now());

    const calls = [
      { to: token, data: callData('transfer(address,uint256)', friend, 40n) },
      { to: token, data: callData('approve(address,uint256)', pool, 60n) },
      { to: pool, data: callData('swap(address,address,uint256,uint256)', token, toAddress(0n), 60n, 110n) },
    ];
    // The owner has sent nothing before, so the numbers start at 0. They also fix the order within
    // the block: the approval of 60 has to come before the swap that spends them.
    for (const [nonce, call] of calls.entries())
      await chain.rpc('eth_sendRawTransaction', sign({ chainId, nonce, value: 0n, gas: 200_000n, fees, ...call }));
    // Read before the block is made, while the swap still waits. The pool is measured because the
    // owner's own balance also falls by the gas.
    const before = await chain.balance(pool);
    await chain.mine(Date.now());

    expect(await chain.read(token, 'balanceOf(address)', friend)).toEqual([40n]);
    expect(await chain.read(token, 'balanceOf(address)', owner)).toEqual([0n]);
    expect(before - (await chain.balance(pool))).toBe(118n);
  } finally {
    // Ends the chain's process even when an expectation fails.
    chain.close();
  }
});

test('addresses have the capitals that tell a mistyped one', () => {
  expect(toAddress('0x5aaeb6053f3e94c9b9a09f33669435e7ef1beaed')).toBe('0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed');
  // With the selector cut off, four words remain: the bytes start 64 bytes in, behind two heads;
  // then the number 2, the length 1, and 0x01 filled up with zeros on its right.
  expect(wordsOf(callData('f(bytes,uint256)', '0x01', 2n).replace(/^0x.{8}/, '0x'))).toEqual([64n, 2n, 1n, 1n << 248n]);
});
