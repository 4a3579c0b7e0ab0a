/*
 * Lays out the commission rates as a table, with a row for each kind of trade and a column for
 * each of three levels. Cells look their rate up by level number, so the order in which rates
 * arrive doesn't matter. While a promotion runs, a cell whose rate differs from the earlier one
 * highlights the current rate and strikes the earlier one through.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ReferralRates } from '../commission';
import { isPromoRunning, showRate } from './rates';

const levels = [
  { level: 1, id: 'one' },
  { level: 2, id: 'two' },
  { level: 3, id: 'three' },
] as const;
/**
 * The type names the list to read from the rates, while id goes only into test IDs: the pro row at
 * level 2 starts with lbl-detail-referral-plvl-two.
 */
const rows = [
  {
    type: 'retail',
    id: 'r',
    label: 'referral_v4.commission_calculation.dovra.label',
    desc: 'referral_v4.commission_calculation.dovra.desc',
  },
  {
    type: 'pro',
    id: 'p',
    label: 'referral_v4.commission_calculation.spot_futures.label',
    desc: 'referral_v4.commission_calculation.spot_futures.desc',
  },
] as const;

/** What friends of each level bring, by where they trade. */
export function RateTable({ rates }: { rates: ReferralRates }) {
  const { t } = useTranslation();
  const isPromo = isPromoRunning(rates.promo);
  return (
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" bg="canvasPrimary">
      <Box flexDirection="row" px="s" pt="s">
        <Box flex={1.5} />
        {levels.map(({ level }) => (
          <Text key={level} flex={1} variant="label12" color="inkSecondary" textAlign="center">
            {t(`referral_v2.commission_summary.referral_level${level}.header`)}
          </Text>
        ))}
      </Box>
      {rows.map(({ type, id, label, desc }) => (
        <Box key={type} flexDirection="row" alignItems="center" p="s">
          <Box flex={1.5}>
            <Text variant="label12" fontFamily="Inter-SemiBold">
              {t(label)}
            </Text>
            <Text variant="label12" color="inkTertiary">
              {t(desc)}
            </Text>
          </Box>
          {levels.map(({ level, id: place }) => {
            // A missing list or level leaves this undefined, and the cell then shows '-'.
            const rate = rates[type]?.find((one) => one.level === level);
            const before = rate?.percentage_before_promo;
            // The loose comparison rules out both null and undefined, so nothing is struck through
            // without an earlier rate. During a promotion, '20%' before and '30%' now marks the
            // cell; '20%' for both leaves it plain.
            const isBetter = isPromo && before != null && before !== rate?.percentage;
            const testID = `lbl-detail-referral-${id}lvl-${place}`;
            return (
              <Box key={level} flex={1} alignItems="center">
                <Text
                  fontFamily={isBetter ? 'Inter-SemiBold' : 'Inter-Regular'}
                  color={isBetter ? 'inkSuccess' : 'inkPrimary'}
                  testID={`${testID}-percentage`}
                >
                  {showRate(rate?.percentage)}
                </Text>
                {isBetter && (
                  <Text
                    variant="label12"
                    color="inkTertiary"
                    style={{ textDecorationLine: 'line-through' }}
                    testID={`${testID}-orig-percentage`}
                  >
                    {showRate(before)}
                  </Text>
                )}
              </Box>
            );
          })}
        </Box>
      ))}
    </Box>
  );
}
