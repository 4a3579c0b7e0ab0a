/*
 * Draws the card that heads one side of an asset: balance, interest with its worth in rupiah, and
 * a line with the rate. `EarnWalletDetailCardV3` waits for the balances through `Section`, then
 * hands text amounts to `Balance` and `Interest` and the whole answer to `RateLine`. Pressing that
 * line opens a bottom sheet with the terms, a different one for each side. `isLockedEarn` is the
 * switch that runs through it all, and it defaults to the flexible side.
 */
import { FormattedBalanceText, StaticIDRValueText, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useQueryStakingBenefits } from 'modules/staking/public';
import { Section } from 'packages/components/states/Section';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Booster, ChevronRight } from 'packages/icons';
import { BottomSheetService, Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { EarnAssetBalances } from '../api';
import { useQueryEarnBalances } from '../balances';
import { useCheckEarnStatus } from '../products';
import { FlexiEarnDetailBottomSheet } from './FlexiEarnDetailBottomSheet';
import { LockedEarnDetailBottomSheet } from './LockedEarnDetailBottomSheet';

type Props = { currencyGroup: string; isLockedEarn?: boolean };

/** What one side of earn holds of an asset, what it has brought, and at which rate. */
export function EarnWalletDetailCardV3({ currencyGroup, isLockedEarn = false }: Props) {
  const balances = useQueryEarnBalances(currencyGroup);
  // Used just to decide whether the balance is worth repeating, so it stays outside `Section`:
  // until the status is known the balance is left out, while interest and rate can already be
  // shown.
  const { data: status } = useCheckEarnStatus(currencyGroup);
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="s" shadowVariant="shadowXs" bg="canvasPrimary" p="m" m="m">
      <Section of={balances}>
        {(known) => (
          <>
            {/* Where there is one side only, the total above says the same. */}
            {status?.hasBothEarnType && (
              <Balance
                currencyGroup={currencyGroup}
                isLockedEarn={isLockedEarn}
                balance={String((isLockedEarn ? known.data_locked : known.data_flexible)?.balance ?? '0')}
              />
            )}
            <Interest
              currencyGroup={currencyGroup}
              interest={String((isLockedEarn ? known.data_locked : known.data_flexible)?.total_interest ?? '0')}
            />
            <RateLine currencyGroup={currencyGroup} isLockedEarn={isLockedEarn} balances={known} />
          </>
        )}
      </Section>
    </Box>
  );
}

/**
 * `balance` is plain text without a unit, as it is both formatted with the currency as prefix and
 * converted to rupiah.
 */
function Balance({ currencyGroup, isLockedEarn, balance }: Props & { balance: string }) {
  const { t } = useTranslation();
  return (
    <Box mb="s">
      <Text variant="label12" color="inkTertiary">
        {t(isLockedEarn ? 'earn.locked.total_balance.label' : 'earn.flexi.total_balance.label')}
      </Text>
      <FormattedBalanceText
        variant="h2"
        value={balance}
        prefix={currencyGroup}
        testID={isLockedEarn ? 'lbl-locked-balance' : 'lbl-flexible-balance'}
      />
      <StaticIDRValueText currency={currencyGroup} amount={balance} color="inkTertiary" />
    </Box>
  );
}

/**
 * Takes the amount as text for the same two uses: written in the asset itself, and as rupiah below
 * it. An absent side arrives here as "0", not as an empty value.
 */
function Interest({ currencyGroup, interest }: { currencyGroup: string; interest: string }) {
  const { t } = useTranslation();
  return (
    <LabelValue
      label={t('earn.asset_landing.label.total_apy.pop_up.title')}
      value={
        <Box alignItems="flex-end">
          <Text numberOfLines={1} adjustsFontSizeToFit>{`${currencyGroup} ${bn(interest).toFormat()}`}</Text>
          <StaticIDRValueText variant="label12" currency={currencyGroup} amount={interest} color="inkTertiary" />
        </Box>
      }
    />
  );
}

/**
 * `Required` takes away the optional mark: the card has already filled in the default for
 * `isLockedEarn`, so this part needn't think of undefined.
 */
type RateProps = Required<Props> & { balances: EarnAssetBalances };

/** Opens what the rate depends on. */
function RateLine({ currencyGroup, isLockedEarn, balances }: RateProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Gives the level number in the label and nothing else; it reads 0 until the answer is there.
  // The rate itself comes from `balances`.
  const { data: staking } = useQueryStakingBenefits();
  const { data_flexible: flexible, data_locked: locked } = balances;
  // The capital letter matters: JSX would take a lower-case name for a built-in element instead of
  // this variable.
  const Sheet = isLockedEarn ? LockedEarnDetailBottomSheet : FlexiEarnDetailBottomSheet;
  // The locked side consists of several products, and one on promotion is enough for the icon. The
  // flexible side has a single flag.
  const isPromo = isLockedEarn ? locked?.details?.some(({ is_promo }) => is_promo) : flexible?.is_promo;
  // Flexible balances come in two parts, `pre_promo` and `promo`, each with a portion above its
  // limit. If either portion is more than 0, the label for an average rate appears under the
  // percentage. For example, 0 and 0.5 above the limits show it; a missing part counts as 0.
  // Locked deposits never show it.
  const isAverage =
    !isLockedEarn && [flexible?.pre_promo, flexible?.promo].some((part) => bn(part?.above_limit?.balance ?? 0).gt(0));
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      minHeight={44}
      onPress={() =>
        void BottomSheetService.show({
          // The sheet gets the currency and the means to close itself, not the balances held here,
          // so it stays independent of this card's render.
          renderContent: ({ close }) => <Sheet close={close} currencyGroup={currencyGroup} />,
        })
      }
      testID={isLockedEarn ? 'btn-locked-rates' : 'btn-flexible-rates'}
    >
      <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={12} height={12} />
      <Text flex={1} variant="label12" color="inkSecondary">
        {`Level ${staking?.current_user_level ?? 0} Interest`}
      </Text>
      <Box alignItems="flex-end">
        <Box flexDirection="row" alignItems="center" gap="xxxs">
          {isPromo && <Booster width={16} height={16} color={colors.alertWarning} aria-hidden />}
          <Text fontFamily="Inter-SemiBold" color="inkSuccess">
            {t('earn.general_label.interest', {
              amount: isLockedEarn ? rangeOf(locked) : bn(flexible?.percentage ?? 0).toFormat(),
            })}
          </Text>
        </Box>
        {isAverage && (
          <Text variant="label12" color="inkWarning">
            {t('earn.tiering.average_interest.label')}
          </Text>
        )}
      </Box>
      <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}

/** "4% -  6", to which the text adds its own sign. */
const rangeOf = (locked: EarnAssetBalances['data_locked']) => {
  // Both ends are compared as formatted text, so 5 and "5.0" are the same rate and collapse to a
  // single "5". Rates of 4 and 6 give "4% -  6", and an absent side gives "0". The array has
  // exactly two entries, which is why `most!` holds.
  const [least, most] = [locked?.min_percentage ?? 0, locked?.max_percentage ?? 0].map((rate) => bn(rate).toFormat());
  return least === most ? most! : `${least}% -  ${most}`;
};
