import { bn } from 'packages/utils/bn';
import {
  type GasFees,
  getFixedGasPrice,
  getGasFeePayload,
  getTotalGasFee,
  isNativeTokenBalanceInsufficientForGas,
} from './fees';

const legacy: GasFees = {
  fee_type: 'legacy',
  gas_limit: 21_000,
  fiat_price: '50000000',
  medium: { price: '0.000000002' },
};
const dynamic: GasFees = {
  ...legacy,
  fee_type: 'dynamic',
  medium: { max_fee_per_gas: '0.000000003', max_priority_fee_per_gas: '0.000000001' },
};

test('a fee is the limit times the highest price, and is sent as it was written', () => {
  const { totalGasFee, fiatPrice } = getTotalGasFee({ level: 'medium', transactionFees: legacy, customizedLimit: 5 });
  expect([totalGasFee.toFixed(), fiatPrice.toFixed()]).toEqual(['0.000042', '2100']);
  expect(getTotalGasFee({ level: 'medium', transactionFees: dynamic }).totalGasFee.toFixed()).toBe('0.000063');
  expect(getTotalGasFee({ level: 'advanced', transactionFees: legacy }).totalGasFee.toFixed()).toBe('0');
  expect(getGasFeePayload({ level: 'advanced', transactionFees: dynamic, customizedLimit: 30_000 })).toEqual({
    fee_type: 'dynamic',
    level: 'advanced',
    limit: 30_000,
    max_fee_per_gas: '0.000000003',
    max_priority_fee_per_gas: '0.000000001',
  });
});

test('without the decimals of its coin a fee is not rounded away', () => {
  expect(getFixedGasPrice(legacy, 21_000).gasFeePrice.toFixed()).toBe('0.000042');
});

test.each([
  ['the amount leaves just the fee', { isSendAll: false, tokenAmount: '1' }, false],
  ['the amount leaves less', { isSendAll: false, tokenAmount: '1.00001' }, true],
  ['all is sent, and the fee comes out of it', { isSendAll: true, tokenAmount: '1.0005' }, false],
])('the fee is covered or not: %s', (_, payment, isInsufficient) => {
  const own = {
    type: 'token',
    nativeTokenBalance: '1.0005',
    tokenDetail: { is_native_token: true },
    totalGasFee: bn('0.0005'),
  } as const;
  expect(isNativeTokenBalanceInsufficientForGas({ ...own, ...payment })).toBe(isInsufficient);
});
