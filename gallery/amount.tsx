/*
 * Builds a working amount screen from the app's own parts, with made-up balances put in the query
 * cache in place of an exchange. The form keeps the amount as text; keys, typing and percentages
 * each turn the old text into a new one, and the field shows a formatted form of it. Pressing the
 * button sends nothing but writes the amount that would be sent under the field. Choosing another
 * currency starts the entry afresh.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { WalletBalanceText } from 'modules/coins/amounts/WalletBalanceText';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { deleteLast, hasRoom, pressKey, readTyped, shareOf } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { FormField, useForm } from 'modules/shared/form/form';
import { KYCContext, unknownKYC, useAuthBoundStore } from 'packages/auth';
import { RetailQueryKeys } from 'packages/network/queryKeys';
import { Box, Button, Pills, Text } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { say } from './parts';

/**
 * The three differ in what they allow after the decimal point: none, 8 or 18 digits. A currency
 * without decimals also gets the keyboard without a decimal key.
 */
const currencies = [
  { currencyGroup: 'IDR', currencySymbol: 'Rp', decimal_point: 0 },
  { currencyGroup: 'BTC', currencySymbol: 'BTC', decimal_point: 8 },
  { currencyGroup: 'ETH', currencySymbol: 'ETH', decimal_point: 18 },
];
/**
 * Amounts are text because a number could not hold them: the ETH balance has 33 digits, and a
 * JavaScript number keeps about 17.
 */
const balances = [
  { currency: 'IDR', amount: '12750000' },
  { currency: 'BTC', amount: '1.23456789' },
  { currency: 'ETH', amount: '999999999999999.123456789012345678' },
];

/**
 * Data put in by hand counts as fresh for good, so mounting a component doesn't set off a request
 * for it.
 */
const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
client.setQueryData([RetailQueryKeys.WALLET_SUPPORTED_CURRENCIES_QUERY_KEY, ''], currencies);
client.setQueryData([RetailQueryKeys.WALLET_BALANCE_QUERY_KEY], { list: balances });

function Entry({ wallet }: { wallet: (typeof currencies)[number] }) {
  const { control, handleSubmit } = useForm({ defaultValues: { amount: '0' } });
  const [isTooLong, setIsTooLong] = useState(false);
  const [sent, setSent] = useState('');
  const { currencyGroup, decimal_point: decimals } = wallet;
  // A currency without a balance counts as 0, so a percentage of it still has something to work
  // on.
  const { amount = '0' } = balances.find(({ currency }) => currency === currencyGroup) ?? {};

  return (
    <FormField
      control={control}
      name="amount"
      render={({ field: { value, onChange } }) => (
        <>
          <Box flex={1} justifyContent="center" px="m">
            <Box pointerEvents="none">
              <AmountFieldV2
                wallet={wallet}
                value={toShown(value, decimals)}
                onChange={(typed) => onChange(readTyped(value, typed, decimals))}
                maximumDecimalLength={decimals}
                errorShakeRules={isTooLong}
                autoFocus={false}
              />
            </Box>
            <Text variant="label12" color="inkTertiary" textAlign="center" mt="s">
              {sent}
            </Text>
          </Box>
          <PresetPercentagesButtons onSelect={(fraction) => onChange(shareOf(amount, fraction, decimals))} />
          <Box
            flexDirection="row"
            flexWrap="wrap"
            justifyContent="space-between"
            mx="m"
            mt="m"
            py="s"
            borderTopWidth={1}
            borderBottomWidth={1}
            borderColor="outline"
          >
            <Text color="inkTertiary">{say('Balance', 'Saldo')}</Text>
            <WalletBalanceText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" />
          </Box>
          <Box px="s" py="xs">
            <OnScreenKeyboardV2
              keyboardType={decimals ? 'decimal' : 'numeric'}
              keyboardSize="large"
              onPress={(key) => {
                // Judged on the text as it would be with the new key, before pressKey decides what
                // becomes of it. The result only makes the field shake; the amount itself comes
                // from the next line.
                setIsTooLong(!hasRoom(value + key, decimals));
                onChange(pressKey(value, key, decimals));
              }}
              onBackpress={() => {
                // Deleting clears the warning at once, without measuring the text again.
                setIsTooLong(false);
                onChange(deleteLast(value, decimals));
              }}
            />
          </Box>
          <Button
            containerProps={{ mx: 'm', mb: 'm' }}
            disabled={!readTypedAmount(value).gt(0)}
            onPress={handleSubmit((values) => setSent(readTypedAmount(values.amount).toFixed()))}
          >
            {say('Continue', 'Lanjut')}
          </Button>
        </>
      )}
    />
  );
}

/**
 * Starts from the unknown state, so that fields not named here keep a value, and then marks the
 * customer as approved for everything below the provider.
 */
const approved = { ...unknownKYC, data: {}, status: 'approved' };

/** The pattern of every amount screen. */
export default function Amount() {
  // Comes before the children are drawn, so parts that look for a signed-in user in the store find
  // one at their first render.
  useAuthBoundStore.getState().auth.setUser({ id: '1', user_id: '1', email: 'sari@dovra.test', email_verified: true });
  // Holds the very object from the list, which is why the pills can compare with ===. Its currency
  // is also the key of Entry: a change mounts a new one, so 0.5 typed for BTC doesn't end up in
  // IDR, which has no decimals.
  const [wallet, setWallet] = useState(currencies[0]!);
  return (
    <QueryClientProvider client={client}>
      <KYCContext value={approved}>
        <Box height={844} pt="xl">
          <Box flexDirection="row" px="m" gap="xs">
            {currencies.map((currency) => (
              <Pills key={currency.currencyGroup} selected={currency === wallet} onPress={() => setWallet(currency)}>
                {currency.currencyGroup}
              </Pills>
            ))}
          </Box>
          <Entry key={wallet.currencyGroup} wallet={wallet} />
        </Box>
      </KYCContext>
    </QueryClientProvider>
  );
}
