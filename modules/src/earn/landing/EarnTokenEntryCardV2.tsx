/*
 * Draws one asset as a pressable row: logo, name and ticker at the left, and what it earns at the
 * right. In the flexible list that is a single rate, in the locked list one line for each period
 * that pays. Both go through the same small component for a term, so maintenance and promo rates
 * look alike in the two lists. A press opens the wallet detail on the tab that belongs to the
 * list.
 */
import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { PromoBadge, Rate } from '../rates/Rate';
import { NewBadge } from './NewBadge';
import { type EarnLockedTokenEntry, isNewAsset, type Term } from './rows';

type Props = { token: EarnLockedTokenEntry; wallet: SupportedCurrency; isLockedEarn: boolean };

/** An asset with what it earns. */
export function EarnTokenEntryCardV2({ token, wallet, isLockedEarn }: Props) {
  const { t } = useTranslation();
  const { currencyGroup, currencySymbol, name } = wallet;
  // An asset under maintenance gets no new badge. Where an asset is both new and on promo, the new
  // badge takes the place of the promo one.
  const isNew = isNewAsset(token) && !token.is_maintenance;
  // The list decides the tab and the tenor: a locked row asks for 90 days, whichever periods it
  // shows.
  const open = () =>
    void navigationService.push('EarnWalletDetailScreenV2', {
      currencyGroup,
      initialTab: isLockedEarn ? 'locked_earn' : 'earn',
      preferredTenor: isLockedEarn ? 'locked_earn_90' : 'earn',
    });
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="m"
      minHeight={62}
      px="m"
      py="xs"
      borderRadius="none"
      onPress={open}
      testID={`btn-earn-${currencyGroup}`}
    >
      <WalletLogo wallet={wallet} />
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
            {t('token_name.token_ticker', { token_name: name })}
          </Text>
          {isNew ? <NewBadge /> : token.is_promo && <PromoBadge />}
        </Box>
        <Text variant="label12" color="inkTertiary">
          {currencySymbol}
        </Text>
      </Box>
      {isLockedEarn ? <EarnLockedInterestDescription {...token} /> : <EarnInterestDescription {...token} />}
    </TouchableHighlight>
  );
}

/**
 * Maintenance is tested first, so it hides the rate even if there is one. Without a rate above
 * zero nothing is drawn.
 */
function EarnInterestDescription({ percentage, is_promo, is_maintenance }: Term) {
  if (is_maintenance) {
    return (
      <Text variant="label12" color="inkTertiary" textAlign="right">
        Maintenance
      </Text>
    );
  }
  return hasRate({ percentage }) ? <Rate isPromo={is_promo}>{bn(percentage).toFormat()}</Rate> : null;
}

/**
 * A missing term or percentage counts as 0, and 0 is not a rate worth showing.
 */
const hasRate = (term: Pick<Term, 'percentage'> | undefined) => bn(term?.percentage ?? 0).gt(0);

/**
 * Reads the term of each period, not the percentage of the row itself, which belongs to just one
 * of them. With 4 for 30 days and 5 for 90 there are two lines; with 3 for 30 days and no 90-day
 * term there is one.
 */
function EarnLockedInterestDescription({ for30, for90 }: Pick<EarnLockedTokenEntry, 'for30' | 'for90'>) {
  const { t } = useTranslation();
  const line = (text: string, term: Term | undefined) =>
    term &&
    hasRate(term) && (
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
        <Text variant="label12" color="inkTertiary">
          {text}
        </Text>
        <EarnInterestDescription {...term} />
      </Box>
    );
  return (
    <Box minWidth={104}>
      {line(t('earn.locked.30days.pill'), for30)}
      {line(t('earn.locked.90days.pill'), for90)}
    </Box>
  );
}
