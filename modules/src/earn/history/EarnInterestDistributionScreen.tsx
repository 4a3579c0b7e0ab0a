import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'modules/shared/screen/lists';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Section } from 'modules/shared/states/Section';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Cell, Separator, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useQueryEarnOnProgressInterest } from '../balances';

/** How the interest that is not yet paid has come together, hour by hour. */
export default function EarnInterestDistributionScreen() {
  const { route, t } = useCommonProps<'EarnInterestDistributionScreen'>();
  const currencyGroup = (route.params?.currencyGroup ?? 'BTC').toUpperCase();
  const ongoing = useQueryEarnOnProgressInterest(currencyGroup);
  const hours = ongoing.data && (ongoing.data.interest_metadata ?? []);
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.flexi.ongoing_interest.entry') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={hours}
        keyExtractor={({ date }) => date}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        ItemSeparatorComponent={Separator}
        renderItem={({ item: { date, principal, yield_percentage, interest_amount } }) => (
          <Cell
            title={dayjs(date).format('D MMM YYYY, HH:mm')}
            description={`${currencyGroup} ${bn(principal).toFormat()}  •  ${bn(yield_percentage).toFormat()}%`}
            value={
              <Text variant="label14" fontFamily="Inter-Medium" color="inkSuccess">
                {`+ ${bn(interest_amount).toFormat()}`}
              </Text>
            }
          />
        )}
        ListEmptyComponent={
          <Section
            of={{ ...ongoing, data: hours }}
            loading={
              <Box px="m">
                <RowShapes length={6} />
              </Box>
            }
            empty={
              <EmptyState
                title={t('earn.landing_asset.empty.title.update')}
                text={t('earn.landing_asset.empty.desc.update')}
              />
            }
          />
        }
      />
    </ScreenContainer>
  );
}
