/*
 * Shows a row of entries for one coin (recurring purchases, price alerts, earning) and below it
 * the customer's balance. The card runs all the queries itself, waits until none of those that
 * count is pending, and hands the results down as props. An entry whose data did not come is left
 * out, while the price alert needs no query and stays. The entries differ in label, target and
 * tracking and share one component for their looks.
 */
import {
  RealtimeIDRValueText,
  type SupportedCurrency,
  useQueryWalletBalanceValue,
  WalletBalanceValueText,
} from 'modules/coins/public';
import { type DCAAsset, useQueryDCAAssets } from 'modules/dca/public';
import { type EarnAssetBalances, useCheckEarnStatus, useQueryEarnBalances } from 'modules/earn/public';
import { Shimmer } from 'modules/shared/cards/Shimmer';
import { useAuth } from 'packages/auth/useAuth';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { DCA, Earn, Notification, Wallet } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DCA_CLICK_MARKET_DETAILS_ENTRY_POINT,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_PRESS_EARN_ENTRY_POINT,
} from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { BoosterAnimation } from './BoosterAnimation';

/** What a customer can do with a coin besides trading it, and how much of it they have. */
export function MarketFeaturesCard({ wallet: { currencyGroup, name } }: { wallet: SupportedCurrency }) {
  const { isLoggedIn } = useAuth();
  const recurringBuy = useQueryDCAAssets({ name: currencyGroup });
  const earn = useQueryEarnBalances(currencyGroup);
  const earnKinds = useCheckEarnStatus(currencyGroup);
  // Counts as true while the kinds are unknown, so a failure of that one query does not take the
  // entry away. Once they are known, one kind of the two is enough.
  const isInEarn = !earnKinds.data || earnKinds.data.hasFlexibleEarn || earnKinds.data.hasLockedEarn;
  const holding = useQueryWalletBalanceValue({ currencyGroup });

  // The balance counts only for a customer who is logged in. For others the card neither waits for
  // it nor judges by it.
  const queries = [recurringBuy, earn, earnKinds, ...(isLoggedIn ? [holding] : [])];
  // A query holds the card back while it has no data and hasNoAnswer is not true of it. One that
  // failed for good must not count as pending, or the placeholder would stay although the others
  // have answered.
  if (queries.some((query) => query.data === undefined && !hasNoAnswer(query))) return <Shapes />;
  // The error takes the place of the card only if all four queries came to nothing. If just the
  // earn balances are missing, the rest is still drawn. Without a login there is no error card,
  // since the price alert can be offered anyway.
  if (isLoggedIn && queries.every(hasNoAnswer)) {
    return (
      <Box mx="m">
        <ErrorCard />
      </Box>
    );
  }
  return (
    <Box mx="m" borderWidth={1} borderColor="canvasOutline" borderRadius="s" overflow="hidden">
      <Box flexDirection="row">
        <RecurringBuyEntry currencyGroup={currencyGroup} asset={recurringBuy.data?.[0]} />
        <PriceAlertEntry currencyGroup={currencyGroup} name={name} />
        {earn.data && isInEarn && <EarnEntry currencyGroup={currencyGroup} balances={earn.data} />}
      </Box>
      {holding.data && <Holding currencyGroup={currencyGroup} amount={holding.data.amount} />}
    </Box>
  );
}

type EntryProps = {
  Icon: IconComponent;
  label: string;
  /** Draws the eye to the label. */
  isPromoted?: boolean;
  onPress: () => void;
  testID: string;
};

/**
 * flex: 1 shares the row evenly: three entries get a third each, and if one renders nothing the
 * other two get half each.
 */
const Entry = ({ Icon, label, isPromoted = false, onPress, testID }: EntryProps) => (
  <TouchableHighlight
    containerProps={{ flex: 1 }}
    alignItems="center"
    gap="xs"
    px="xxs"
    py="m"
    borderRadius="none"
    onPress={onPress}
    testID={testID}
  >
    <Icon width={28} height={28} aria-hidden />
    <Text
      variant="label12"
      textAlign="center"
      color={isPromoted ? 'alertSuccess' : 'inkPrimary'}
      fontFamily={isPromoted ? 'Inter-SemiBold' : 'Inter-Regular'}
    >
      {label}
    </Text>
  </TouchableHighlight>
);

/** Leads to the plans where the coin can be bought by one, and else to what such a plan would have brought. */
function RecurringBuyEntry({ currencyGroup, asset }: { currencyGroup: string; asset: DCAAsset | undefined }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // A coin that is not in the answer has neither field and ends here too, which is why asset can
  // be read without a check below. With is_dca_enabled false and three intervals the entry stays
  // and opens the calculator; with false and no intervals it is gone.
  if (!asset?.is_dca_enabled && !asset?.intervals.length) return null;
  const openPlans = () => {
    void navigationService.navigate('DCAHomeScreen');
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_MARKET_DETAILS_ENTRY_POINT);
  };
  return (
    <Entry
      Icon={DCA}
      label={t(asset.is_dca_enabled ? 'dca.card.feature_title' : 'dca.landing.card.title')}
      onPress={
        asset.is_dca_enabled
          ? openPlans
          : () => void navigationService.navigate('DCACalculatorScreen', { currencyGroup })
      }
      testID="DCALearnCard"
    />
  );
}

function PriceAlertEntry({ currencyGroup, name }: { currencyGroup: string; name: string }) {
  const { t } = useTranslation();
  return (
    <Entry
      Icon={Notification}
      label={t('trading.price_alert.title')}
      onPress={() => void navigationService.navigate('PriceAlertStack', { currencyGroup, name })}
      testID="PriceAlertCard"
    />
  );
}

/** Names the best rate to whoever earns nothing with the coin yet. */
function EarnEntry({ currencyGroup, balances }: { currencyGroup: string; balances: EarnAssetBalances }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { total_balance, data_flexible, data_locked } = balances;
  // A rate that is missing or can't be read becomes 0, so the maximum has two values to compare:
  // no flexible rate and a locked one of 8 give 8.
  const rates = [data_flexible?.percentage, data_locked?.max_percentage].map((rate) => readDecimalText(rate) ?? 0);
  const best = bn.max(...rates);
  // Needs a balance that is known to be zero. One that can't be read gives undefined, not true, so
  // nobody is promised a rate on a guess. With a best rate of 8 and a balance of 0 the label ends
  // in +8%.
  const isPromoted = best.gt(0) && readDecimalText(total_balance)?.isZero() === true;
  // Shimmer is the child of the row here, not Entry, so it needs flex={1} of its own to be as wide
  // as its neighbours.
  return (
    <Shimmer flex={1} light={colors.canvasPrimary}>
      <Entry
        Icon={Earn}
        label={t('market.earn.entry') + (isPromoted ? ` +${best.toFormat()}%` : '')}
        isPromoted={isPromoted}
        onPress={() => {
          logEvent(K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_PRESS_EARN_ENTRY_POINT);
          void navigationService.navigate('EarnWalletDetailScreenV2', { currencyGroup });
        }}
        testID="MarketEarnCard"
      />
      {isPromoted && <BoosterAnimation />}
    </Shimmer>
  );
}

/**
 * Drawn whenever the balance has come, even if it is zero. The upper text finds the balance by the
 * code of the coin; the lower one is given the amount and shows its worth in rupiah.
 */
function Holding({ currencyGroup, amount }: { currencyGroup: string; amount: string }) {
  const { t } = useTranslation();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="s"
      minHeight={64}
      borderTopWidth={1}
      borderColor="canvasOutline"
      borderRadius="none"
      onPress={() => void navigationService.navigate('WalletDetailScreen', { currencyGroup })}
    >
      <Wallet aria-hidden />
      <Text>{t('trade.subheader.sell')}</Text>
      <Box flex={1}>
        <WalletBalanceValueText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" textAlign="right" />
        <RealtimeIDRValueText
          amount={amount}
          currency={currencyGroup}
          enableObfuscation
          variant="label12"
          color="inkTertiary"
          textAlign="right"
        />
      </Box>
    </TouchableHighlight>
  );
}

/**
 * The widths serve as React keys as well, so no two of them may be equal.
 */
const Shapes = () => (
  <Placeholder Left={Picture} style={{ paddingHorizontal: 16 }}>
    {[100, 30, 75, 50].map((width) => (
      <PlaceholderLine key={width} width={width} />
    ))}
  </Placeholder>
);

/**
 * Kept outside Shapes because Left takes a component: one made anew at each render would be
 * mounted anew each time.
 */
const Picture = () => <PlaceholderMedia style={{ marginRight: 16 }} />;
