/*
 * Draws one row of the wallet list and opens the currency's page on a press. Rupiah has its worth
 * as the main figure and nothing below; a coin has its amount, with a second line once a balance
 * is known. The memo compares wallet and isError by identity, so a list that builds new wallet
 * objects makes rows draw again even if no figure changed.
 */
import {
  BalanceText,
  FormattedBalanceText,
  formatRupiah,
  type WalletBalanceListItem,
  WalletLogoV2,
  worthOfBalance,
} from 'modules/coins/public';
import { navigationService } from 'packages/navigation';
import { Cell } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD } from 'packages/tracking/events';
import { memo } from 'react';

type Props = {
  wallet: WalletBalanceListItem;
  /** The balances could not be loaded. */
  isError: boolean;
};

/** A currency with what the customer has of it. Drawn again only when its own figures change. */
export const WalletBalanceItem = memo(function WalletBalanceItem({ wallet, isError }: Props) {
  const { logEvent } = useTracking();
  const { currencyGroup, logo, color, summarizedBalance } = wallet;
  const isRupiah = currencyGroup === 'IDR';
  const name = isRupiah ? 'Rupiah' : wallet.name;
  const worth = worthOfBalance(wallet);
  // Shared by both kinds of main figure, so a coin has idr in its test name as well: BTC gives
  // lbl-idr-BTC. The const assertion keeps the values as literal types instead of plain strings.
  const amount = {
    isError,
    enableObfuscation: true,
    fontFamily: 'Inter-SemiBold',
    textAlign: 'right',
    testID: `lbl-idr-${currencyGroup}`,
  } as const;
  const value = worth && formatRupiah(worth);
  return (
    <Cell
      icon={<WalletLogoV2 data={{ logo, color, currency_group: currencyGroup }} />}
      title={name}
      description={currencyGroup}
      value={
        isRupiah ? (
          <BalanceText {...amount}>{value}</BalanceText>
        ) : (
          <FormattedBalanceText {...amount} prefix={currencyGroup} value={summarizedBalance} />
        )
      }
      supportingValue={
        // One word about a missing balance is enough.
        !isRupiah && summarizedBalance !== undefined ? (
          <BalanceText isError enableObfuscation variant="label12" color="inkTertiary" textAlign="right" mt={2}>
            {value}
          </BalanceText>
        ) : null
      }
      onPress={() => {
        logEvent(K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD, { name });
        // push adds a new page to the stack even if another wallet's page is already there.
        void navigationService.push('WalletDetailScreen', { currencyGroup, destination: 'WalletDetailScreen' });
      }}
      testIDProps={{ title: `lbl-${name}`, description: `lbl-${currencyGroup}` }}
    />
  );
});
