/*
 * Offers the periods listed in the coin's entry as a row of pills that scrolls sideways. The entry
 * counts in months while the value and the callback count in years, so the conversion happens
 * here, and each pill turns its months into the calendar month the purchases would start in. A
 * null entry gives an empty row, not an error.
 */
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box, Pills } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { ScrollView } from 'react-native';
import type { DCAAsset } from '../../records';
import { monthsAgo } from '../period';

type Props = {
  /** The coin's own entry; null when its past can't be worked out. */
  asset: QueryState<DCAAsset | null>;
  /** Years. */
  value?: number;
  /**
   * Gets months divided by 12, so 18 months arrive as 1.5. The selected pill is found by exact
   * comparison, which works because the value came from the same division. A rounded value would
   * select nothing.
   */
  onChange: (years: number) => void;
};

/**
 * Shared by the loading placeholder and the pills, so the fields below do not jump when the
 * periods arrive.
 */
const HEIGHT = 30;

/** Since when the coin would have been bought. */
export const TimeField = ({ asset, value = 1, onChange }: Props) => (
  <Section of={asset} loading={<Box height={HEIGHT} />} failed={(retry) => <ErrorView ctaAction={retry} />}>
    {(known) => (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 8, paddingLeft: 16, paddingRight: 8 }}
      >
        {known?.intervals.map((months) => (
          <DCAYearSelector key={months} active={value === months / 12} onPress={() => onChange(months / 12)}>
            {months}
          </DCAYearSelector>
        ))}
      </ScrollView>
    )}
  </Section>
);

/**
 * The child is the bare number of months, not the text shown. The pill works out its own label
 * from it.
 */
type SelectorProps = { active: boolean; onPress: () => void; children: number };

/** "Aug 2024", so many months ago. */
function DCAYearSelector({ active, onPress, children: months }: SelectorProps) {
  const { i18n, t } = useTranslation();
  // Counted back from the present, so the same number of months gives another label next month.
  const start = monthsAgo(months);
  return (
    <Pills
      selected={active}
      onPress={onPress}
      minHeight={HEIGHT}
      selectedPillColor="productPrimary"
      selectedTextColor="staticLight"
      textColor="inkTertiary"
    >
      {t('dca.calculator.button.year', {
        start_month: getMonthName(start.month(), i18n.language),
        start_year: start.year(),
      })}
    </Pills>
  );
}
