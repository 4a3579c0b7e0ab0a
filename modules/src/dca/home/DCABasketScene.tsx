/*
 * Lists the plans of one tab, and lets the list's empty slot stand for everything else: loading,
 * failure with a retry, and a tab without plans. Rows are drawn from the data alone, so once there
 * are some they stay visible whatever else the query state says. A link to the profit calculator
 * closes a list that has plans.
 */
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { QueryState } from 'packages/network';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import type { DCAPlan } from '../records';
import type { DCABasketType } from './baskets';
import { DCABasketSceneEmptyState } from './DCABasketSceneEmptyState';
import { DCAHomeLoadingState } from './DCAHomeLoadingState';
import { DCAScheduleCardV2 } from './DCAScheduleCardV2';

/** The plans of one tab. */
export const DCABasketScene = ({ of: plans, basket }: { of: QueryState<DCAPlan[]>; basket: DCABasketType }) => (
  <StyledFlatList
    data={plans.data}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <DCAScheduleCardV2 item={item} />}
    ListEmptyComponent={
      <Section
        of={plans}
        loading={<DCAHomeLoadingState />}
        failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}
        empty={<DCABasketSceneEmptyState activeBasket={basket} />}
      />
    }
    ListFooterComponent={plans.data?.length ? <CalculatorLink /> : undefined}
  />
);

/**
 * Appears only below existing plans. When the tab of all plans is empty, its empty state offers
 * the same calculator as a button.
 */
function CalculatorLink() {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      alignSelf="center"
      p="m"
      onPress={() => void navigationService.push('DCACalculatorScreen')}
      testID="lbl-profit-simulation"
    >
      <Text variant="label14" color="inkTertiary" textDecorationLine="underline">
        {t('dca.label.profit_simulation')}
      </Text>
    </TouchableOpacity>
  );
}
