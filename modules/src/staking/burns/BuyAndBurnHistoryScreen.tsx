import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'modules/shared/screen/lists';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { Section } from 'modules/shared/states/Section';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Separator, useNavigationHeader } from 'packages/tessel-ui';
import { useQueryBuyAndBurn } from '../content';
import { BuyandBurnHeader } from './BuyandBurnHeader';
import { BuyBurnItem } from './BuyBurnItem';

/** Every time that the exchange has burned tokens of its own. */
export default function BuyAndBurnHistoryScreen() {
  const { t } = useCommonProps();
  const burns = useQueryBuyAndBurn();
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = burns;
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({ navigation: useNavigation(), title: t('buy_burn.header') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={data}
        keyExtractor={(burn, index) => burn.Date ?? String(index)}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        ListHeaderComponent={
          <Box p="m">
            <BuyandBurnHeader />
          </Box>
        }
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <BuyBurnItem item={item} />}
        onEndReached={() => hasNextPage && !isFetchingNextPage && void fetchNextPage()}
        ListEmptyComponent={
          <Section
            of={burns}
            loading={
              <Box px="m">
                <RowShapes length={6} />
              </Box>
            }
            failed={(retry) => <BasicErrorView retry={retry} />}
          />
        }
      />
    </ScreenContainer>
  );
}
