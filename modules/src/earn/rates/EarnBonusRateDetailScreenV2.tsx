/*
 * Shows a table of earn rates with one tab for each product, for the staking level picked on a
 * slider. The query's result goes through Section, which draws the loader, the error view with its
 * retry, or the table. Table holds the level, the order and the open tab, and Rates turns them
 * into rows with ratesAt. Level and order are shared by the tabs, so changing the product keeps
 * both. The staking button stands outside Section and therefore stays in place while the table
 * loads or has failed.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { StakingLevelSlider } from 'modules/staking/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useGroupQuery } from 'packages/network';
import { Box, Button, Separator, Text, useNavigationHeader } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useOpenTab } from 'packages/tessel-ui/tabs/useOpenTab';
import { useMemo, useState } from 'react';
import type { EarnProductType, EarnRateTable } from '../api';
import { useQueryEarnTokensWithStaking } from '../products';
import { EarnTypeList } from './EarnTypeList';
import { RateRow } from './RateRow';
import { nextOrder, type Order, ratesAt } from './rateTable';
import { SortByRate } from './SortByRate';

/** What every product pays at every staking level, and up to which balance. */
export default function EarnBonusRateDetailScreenV2() {
  const table = useQueryEarnTokensWithStaking();
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={table}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(rates) => <Table table={rates} />}
      </Section>
      <MoreInterest />
    </ScreenContainer>
  );
}

function Table({ table }: { table: EarnRateTable }) {
  const { t } = useCommonProps();
  const { isRefresh, refetchAll } = useGroupQuery();
  // The order of this list matters: the routes, the pills and the open index all refer to
  // positions in it.
  const types = table.types.map(({ type }) => type);
  const [index, setIndex] = useOpenTab(types);
  // Compared strictly with the tier numbers in the table, so a level without a tier gives an empty
  // list, not the rates of a neighbouring level.
  const [level, setLevel] = useState(0);
  // Undefined keeps the order of the table. Presses lead to 'desc', then 'asc', then back to
  // undefined.
  const [order, setOrder] = useState<Order>();
  // Must stay below the hooks, which have to run in the same order on every render. It also
  // ensures that there is a type to select in the pills further down.
  if (types.length === 0) return <EmptyState title={t('earn.table.empty')} />;
  // A route's key is the product type itself, which is how renderScene knows whose rates to draw.
  return (
    <TabsUnderHead
      head={
        <Box pt="xs" pb="m" gap="m">
          <Text variant="h3" textAlign="center" accessibilityRole="header" px="m">
            {t('earn.interest&limit.table.title')}
          </Text>
          <StakingLevelSlider onChangePage={setLevel} />
        </Box>
      }
      routes={types.map((type) => ({ key: type, title: type }))}
      currentIndex={index}
      onIndexChange={setIndex}
      renderPinned={() => (
        <Box bg="canvasPrimary" borderBottomWidth={1} borderColor="outline">
          <EarnTypeList data={types} selectedData={types[index]!} onItemPress={setIndex} />
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" pb="xs">
            <Text variant="label12" color="inkTertiary">
              {t('earn.table.available_asset.label')}
            </Text>
            <SortByRate order={order} onPress={() => setOrder(nextOrder(order))} />
          </Box>
        </Box>
      )}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      renderScene={({ route }: { route: { key: string } }) => (
        <Rates table={table} level={level} type={route.key as EarnProductType} order={order} />
      )}
    />
  );
}

type RatesProps = { table: EarnRateTable; level: number; type: EarnProductType; order: Order };

/**
 * Rows are keyed by asset name, so an asset may appear only once in a product at one level.
 */
function Rates({ table, level, type, order }: RatesProps) {
  const { t } = useCommonProps();
  // Sorting copies the list and parses each rate, so it is redone only when an input changes.
  // Rates compare as numbers: with 'desc', "4.5" and "10" come out as 10, 4.5, where a comparison
  // as text would put "4.5" first.
  const rates = useMemo(() => ratesAt(table, level, type, order), [table, level, type, order]);
  return (
    <StyledFlatList
      data={rates}
      keyExtractor={({ asset_name }) => asset_name}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => <RateRow rate={item} isFlexible={type === 'earn'} />}
      ListEmptyComponent={<EmptyState title={t('earn.table.empty')} />}
    />
  );
}

/** Leads to what raises the level. */
function MoreInterest() {
  const { navigationService, t } = useCommonProps();
  return (
    <Box px="m" py="s" gap="xs" borderTopWidth={1} borderColor="outline">
      <Text variant="label12" color="inkTertiary" textAlign="center">
        {t('earn.table.higher_interest.label')}
      </Text>
      <Button
        variant="secondary"
        onPress={() => void navigationService.push('DovraStakingDetailScreen')}
        testID="btn-stake"
      >
        <Box flexDirection="row" alignItems="center" gap="xs">
          <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={16} height={16} />
          <Text fontFamily="Inter-SemiBold" color="productPrimary">
            {t('earn.table.higher_interest.cta')}
          </Text>
        </Box>
      </Button>
    </Box>
  );
}
