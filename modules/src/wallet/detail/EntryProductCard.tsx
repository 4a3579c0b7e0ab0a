/*
 * Lists the places beside the plain wallet where one currency can sit: open orders and earn
 * whatever the currency, referral commission for rupiah, staking for DVQ. Each card runs its own
 * queries, so a slow or failed one doesn't hold back the others. They all draw through Entry, with
 * Amount for the figure and, except for referral, Worth for its value in rupiah. The open order
 * and earn cards may return null; the other two always appear for their currency.
 */
import { FormattedBalanceText, StaticIDRValueText } from 'modules/coins/public';
import { useCheckEarnStatus, useQueryEarnBalances } from 'modules/earn/public';
import { useQueryReferralV2Balance } from 'modules/referral/public';
import { useQueryStakingBenefits, useQueryStakingSettledBalance } from 'modules/staking/public';
import { useQueryLimitOrderHistorySummary } from 'modules/trade/public';
import { useAuth } from 'packages/auth/useAuth';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Earn, HelpOutline, LimitOrder, Referral, Stake } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { Cell, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER,
  K_TRACKING_DOVRA_PAGE_WALLET_DETAIL_PRESS_EARN_ENTRY_POINT,
} from 'packages/tracking/events';
import { formatNumber } from 'packages/utils';
import { readDecimalText } from 'packages/utils/readAmount';
import type { ReactNode } from 'react';

type Props = { currencyGroup: string };

/** Where else on the exchange the customer has some of a currency, or could have. */
export const EntryProductCard = ({ currencyGroup }: Props) => (
  <>
    <WalletOpenOrderCard currencyGroup={currencyGroup} />
    <EarnProductCard currencyGroup={currencyGroup} />
    {currencyGroup === 'IDR' && <ReferralProductCard />}
    {currencyGroup === 'DVQ' && <StakingProductCard currencyGroup={currencyGroup} />}
  </>
);

type EntryProps = {
  Icon: IconComponent;
  title: ReactNode;
  text?: ReactNode;
  value?: ReactNode;
  supportingValue?: ReactNode;
  onPress: () => void;
  testID?: string;
};

/**
 * text and testID are taken out because Cell knows them as description and testIDProps; title,
 * value, supportingValue and onPress keep their names and pass through unchanged.
 */
function Entry({ Icon, text, testID, ...props }: EntryProps) {
  const { colors } = useTheme();
  return (
    <Cell
      variant="cell-24"
      icon={<Icon width={24} height={24} color={colors.inkPrimary} />}
      description={text}
      decoration={{ variant: 'icon-button' }}
      testIDProps={{ cell: testID }}
      {...props}
    />
  );
}

type AmountProps = Props & { amount: string | number | undefined; isError: boolean; testID?: string };

/**
 * isError and testID come through the spread. type, prefix and value stand after it, so the
 * currency and amount decide them. A missing amount stays undefined instead of turning into text,
 * while the number 0 becomes '0'.
 */
const Amount = ({ currencyGroup, amount, ...props }: AmountProps) => (
  <FormattedBalanceText
    enableObfuscation
    fontFamily="Inter-SemiBold"
    textAlign="right"
    {...props}
    type={currencyGroup === 'IDR' ? 'IDR' : 'crypto'}
    prefix={currencyGroup === 'IDR' ? 'Rp' : currencyGroup}
    value={amount?.toString()}
  />
);

const Worth = ({ currencyGroup, amount }: Pick<AmountProps, 'currencyGroup' | 'amount'>) => (
  <StaticIDRValueText
    enableObfuscation
    variant="label12"
    color="inkTertiary"
    textAlign="right"
    currency={currencyGroup}
    amount={amount?.toString()}
  />
);

/** Buyers' orders hold rupiah, sellers' orders the coin. */
function WalletOpenOrderCard({ currencyGroup }: Props) {
  const { logEvent } = useTracking();
  const summary = useQueryLimitOrderHistorySummary(currencyGroup);
  const isRupiah = currencyGroup === 'IDR';
  const held = summary.data?.[isRupiah ? 'total_open_order_buy' : 'total_open_order_sell_token'];
  const isError = hasNoAnswer(summary);
  // A coin's row needs a figure above zero: '0.5' shows it, while '0' or no figure yet hides it. A
  // failed query still shows the row, with the error in place of the amount, as nobody knows
  // whether something is held. Rupiah keeps its row even at zero. The hooks stand above this
  // return because they must run on every draw.
  if (!isRupiah && !isError && !readDecimalText(held)?.gt(0)) return null;
  return (
    <Entry
      Icon={LimitOrder}
      title="Open Order"
      value={<Amount currencyGroup={currencyGroup} amount={held} isError={isError} testID="total-open-order-amount" />}
      supportingValue={<Worth currencyGroup={currencyGroup} amount={held} />}
      onPress={() => {
        void navigationService.navigate('OpenOrderDetailScreen', { currencyGroup });
        logEvent(K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER);
      }}
    />
  );
}

function EarnProductCard({ currencyGroup }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { hasFlexibleEarn, hasLockedEarn } = useCheckEarnStatus(currencyGroup).data ?? {};
  const balances = useQueryEarnBalances(currencyGroup);
  const isError = hasNoAnswer(balances);
  // Besides an earn product of either kind, the card needs balances that have come or failed.
  // Drawn earlier, it would show the offer to a customer who already has money in earn and then
  // switch to the amount.
  if (!(hasFlexibleEarn || hasLockedEarn) || !(balances.data || isError)) return null;

  const { total_balance, data_flexible, data_locked } = balances.data ?? {};
  // A failure counts as a balance, so the card shows an error instead of an offer that may not fit
  // this customer.
  const hasBalance = isError || readDecimalText(total_balance)?.gt(0);
  // A missing or unreadable rate becomes 0, as one NaN would make Math.max return NaN. With 4.5
  // for flexible and no locked rate this gives [4.5, 0], and the label is built from 4.5.
  const rates = [data_flexible?.percentage, data_locked?.max_percentage].map((rate) => Number(rate) || 0);
  // The card has already returned when neither kind exists, so the last branch means flexible
  // only.
  const offer = hasFlexibleEarn && hasLockedEarn ? 'general' : hasLockedEarn ? 'locked' : 'flexi';
  return (
    <Entry
      Icon={Earn}
      title={t('wallet.earn.title', { tokenType: currencyGroup })}
      text={hasBalance ? undefined : t(`earn.onboard_wallet.${offer}`)}
      value={
        hasBalance ? (
          <Amount currencyGroup={currencyGroup} amount={total_balance} isError={isError} testID="lbl-asset-earn-coin" />
        ) : (
          <Text variant="label12" fontFamily="Inter-SemiBold" color="inkSuccess">
            {t('wallet.earn.amount.label', { amount: formatNumber(Math.max(...rates), 2) })}
          </Text>
        )
      }
      supportingValue={hasBalance && <Worth currencyGroup={currencyGroup} amount={total_balance} />}
      onPress={() => {
        void navigationService.navigate('EarnWalletDetailScreenV2', { currencyGroup });
        logEvent(K_TRACKING_DOVRA_PAGE_WALLET_DETAIL_PRESS_EARN_ENTRY_POINT);
      }}
    />
  );
}

function ReferralProductCard() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const { colors } = useTheme();
  // The data is shown only to a logged-in customer; anyone else gets '0' as the amount.
  const balance = useQueryReferralV2Balance();
  // Only the title opens this; a press elsewhere on the row goes on to the referral screen.
  const explain = () =>
    void PopupService.show({
      title: t('referral_v2.commission_summary.referral_commission'),
      description: t('wallet.helper.referral_commission.desc'),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  return (
    <Entry
      Icon={Referral}
      title={
        <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" hitSlop={12} onPress={explain}>
          <Text fontFamily="Inter-SemiBold">{t('referral_v2.commission_summary.balance')}</Text>
          <HelpOutline width={16} height={16} color={colors.inkTertiary} />
        </TouchableOpacity>
      }
      value={<Amount currencyGroup="IDR" amount={isLoggedIn ? balance.data : '0'} isError={hasNoAnswer(balance)} />}
      onPress={() => void navigationService.navigate('ReferralMainScreenV2')}
      testID="btn-navigate-to-referral"
    />
  );
}

function StakingProductCard({ currencyGroup }: Props) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const settled = useQueryStakingSettledBalance(currencyGroup);
  const { current_user_level, benefits } = useQueryStakingBenefits().data ?? {};
  // Finds the entry whose level equals the customer's own and takes its apy. Logged out gives
  // false, no matching level gives undefined; Number turns these into 0 and NaN, so the rate line
  // below is left out in both cases, as it is for a rate of 0.
  const apy = isLoggedIn && benefits?.find(({ level }) => level === current_user_level)?.benefits.apy;
  const amount = isLoggedIn ? settled.data : '0';
  return (
    <Entry
      Icon={Stake}
      title={t('wallet.tab.staking')}
      text={
        Number(apy) ? (
          <Text variant="label12" color="alertSuccess" mt={2}>
            {t('staking.label.apr.percentage', { value: apy })}
          </Text>
        ) : undefined
      }
      value={<Amount currencyGroup={currencyGroup} amount={amount} isError={hasNoAnswer(settled)} />}
      supportingValue={<Worth currencyGroup={currencyGroup} amount={amount} />}
      onPress={() => void navigationService.navigate('DovraStakingDetailScreen')}
    />
  );
}
