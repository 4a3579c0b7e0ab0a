/*
 * Lists the burns in a flat list whose rows come from `burns.data`, already joined from the
 * query's pages. The planned burn scrolls with them as part of the list's header, and the heading
 * over the rows appears only once there is at least one.
 */
import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useQueryBuyAndBurn } from '../content';
import { BuyandBurnHeader } from './BuyandBurnHeader';
import { BuyBurnItem } from './BuyBurnItem';

/** Every time that the exchange has burned tokens of its own. */
export default function BuyAndBurnHistoryScreen() {
  const { t } = useCommonProps();
  // Without options the query takes ten a page, and only burns whose rupiah amount is filled in.
  const burns = useQueryBuyAndBurn();
  // The result is spread over the list before `data` and the other props, so a prop written out
  // there wins over one of the same name from here.
  const list = useListOf(burns, {
    loading: <RowShapes length={6} />,
    failed: (retry) => <BasicErrorView retry={retry} />,
  });
  useNavigationHeader({ navigation: useNavigation(), title: t('buy_burn.header') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        {...list}
        data={burns.data}
        keyExtractor={(burn, index) => burn.Date ?? String(index)}
        ListHeaderComponent={
          <Box pt="m" gap="m">
            <BuyandBurnHeader />
            {Boolean(burns.data?.length) && (
              <Text variant="label14" fontFamily="Inter-SemiBold">
                {t('dvq.landing.burn_history')}
              </Text>
            )}
          </Box>
        }
        renderItem={({ item }) => <BuyBurnItem item={item} />}
        contentContainerStyle={{ paddingHorizontal: 16 }}
      />
    </ScreenContainer>
  );
}
