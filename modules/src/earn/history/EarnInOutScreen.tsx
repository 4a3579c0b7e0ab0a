/*
 * Shows the movements of one asset in three tabs: all, flexible and locked. The route parameters
 * choose the asset and the first tab; after that the index in state links the custom pills and the
 * tab view, since both change it through setIndex. Each scene looks up its transaction types by
 * key, queries them and passes the result to the shared list.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Box, Pills, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { useQueryEarnTransactionInOuts } from '../balances';
import { EarnTransactionList } from './EarnTransactionList';

/**
 * The order fixes the tab positions, since pills and scenes are both addressed by index. The empty
 * types of 'all' name no particular kind. These keys are also what the route's type parameter is
 * compared with.
 */
const kinds = [
  { key: 'all', title: 'earn.all.tab', types: [] },
  { key: 'earn', title: 'earn.flexi.tab', types: ['earn'] },
  {
    key: 'locked',
    title: 'earn.locked.tab',
    types: ['locked_earn_deposit', 'locked_earn_disburse', 'locked_earn_interest'],
  },
];

/** All that has moved in earn with one asset. */
export default function EarnInOutScreen() {
  const { route, t } = useCommonProps<'EarnInOutScreen'>();
  // Missing parameters fall back to BTC and the first tab. The code is put in capitals below, so
  // 'btc' and 'BTC' lead to the same title and query argument.
  const { currencyGroup: code = 'BTC', type } = route.params ?? {};
  const currencyGroup = code.toUpperCase();
  // findIndex gives -1 for a missing or unknown type, and Math.max turns that into 0, the tab for
  // all; 'locked' gives 2. The value is taken at the first render, so a later change of the
  // parameter does not move the tab.
  const [index, setIndex] = useState(
    Math.max(
      0,
      kinds.findIndex(({ key }) => key === type),
    ),
  );
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.history.header', { currency: currencyGroup }) });
  return (
    <ScreenContainer safeAreaTop={false}>
      <TabViewContainer
        lazy
        routes={kinds}
        currentIndex={index}
        onIndexChange={setIndex}
        renderCustomTabBar={() => (
          <Box flexDirection="row" gap="xs" px="m" py="s">
            {kinds.map(({ key, title }, place) => (
              <Pills key={key} selected={place === index} onPress={() => setIndex(place)}>
                {t(title)}
              </Pills>
            ))}
          </Box>
        )}
        renderScene={({ route: { key } }) => <Movements currencyGroup={currencyGroup} kind={key} />}
      />
    </ScreenContainer>
  );
}

function Movements({ currencyGroup, kind }: { currencyGroup: string; kind: string }) {
  const { t } = useCommonProps();
  // The assertion holds because the scene keys come from this same array. A route added elsewhere
  // without an entry in kinds would make the destructuring throw.
  const { types } = kinds.find(({ key }) => key === kind)!;
  const movements = useQueryEarnTransactionInOuts(currencyGroup, types);
  const empty = (
    <EmptyState title={t('earn.history.empty.title')} text={t('earn.\u200bhistory.\u200bempty.\u200bdesc')} />
  );
  return <EarnTransactionList of={movements} empty={empty} />;
}
