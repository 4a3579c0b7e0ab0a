/*
 * Turns an allocation into slices for the ring and writes the chosen slice's name and percentage
 * in the middle, or the number of currencies when none is chosen. The choice itself is held by the
 * parent: a press goes out through `onSelect` and comes back as `selected`. An allocation that is
 * missing and one without shares both draw a single grey ring that can't be pressed, but the
 * middle tells them apart, with 'N/A' for the first and 0 for the second.
 */
import { BalanceText, RUPIAH_COLOR, useQueryWallets } from 'modules/coins/public';
import { Ring } from 'modules/shared/charts/Ring';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { Allocation } from './allocate';

/** Chosen in place of a currency's code. */
export const OTHERS = 'others';

type Props = {
  /** Undefined when it couldn't be loaded. */
  allocation: Allocation | undefined;
  selected: string | undefined;
  onSelect: (code: string | undefined) => void;
};

/** The shares as a ring, with the chosen one in its middle. */
export function AllocationRing({ allocation, selected, onSelect }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: wallets } = useQueryWallets(true);
  const { shares = [], others } = allocation ?? {};
  // Undefined until the wallets have loaded or when none matches; the slice then takes a neutral
  // colour.
  const colorOf = (code: string) =>
    code === 'IDR' ? RUPIAH_COLOR : wallets?.find(({ currencyGroup }) => currencyGroup === code)?.color;

  const slices = shares.map(({ code, value }) => ({
    id: code,
    value: value.toNumber(),
    color: colorOf(code) ?? colors.inkSecondary,
  }));
  // Pushed last, so the small shares end the ring whatever they add up to.
  if (others) slices.push({ id: OTHERS, value: others.value.toNumber(), color: colors.inkTertiary });
  const isEmpty = slices.length === 0;

  // Counts the small shares one by one: two large and three small ones give 5, though the ring has
  // three slices.
  const count = shares.length + (others?.shares.length ?? 0);
  // Undefined when the chosen slice is gone, as when a share has shrunk into the others; the
  // middle then shows the count again.
  const chosen = selected === OTHERS ? others : shares.find(({ code }) => code === selected);
  const label =
    selected === OTHERS ? t('asset_allocation.others', { count: others?.shares.length ?? 0 }) : (selected ?? '');
  return (
    <Box height={280} alignItems="center" justifyContent="center">
      <Ring
        size={264}
        hole={0.6}
        slices={isEmpty ? [{ id: 'empty', value: 1, color: colors.canvasSecondary }] : slices}
        selected={selected}
        onSelect={isEmpty ? undefined : onSelect}
        testID="chart-segment"
      >
        <Box alignItems="center" width={120} pointerEvents="none">
          <Text variant="label12" color="inkSecondary" textAlign="center" testID="lbl-chart-currency">
            {chosen ? label : t('asset_allocation.total_asset')}
          </Text>
          {chosen ? (
            <BalanceText variant="h1" enableObfuscation obfuscatedLength={3} testID="lbl-chart-percent-asset">
              {`${chosen.percentage.toFormat()}%`}
            </BalanceText>
          ) : (
            <Text variant="h1" testID="lbl-total-asset(s)">
              {allocation ? count : 'N/A'}
            </Text>
          )}
        </Box>
      </Ring>
    </Box>
  );
}
