/*
 * Shows one day's staking bonus in the manner of a receipt: the amount with a plus sign, a status
 * badge and the time. The day arrives as the route's date parameter and goes to the detail query.
 * Section takes the query's result and hands the answer, as known, to the function that draws the
 * rows. The badge is fixed text, not a field of the answer. Pulling the page down calls
 * refetchAll, and isRefresh drives the spinner.
 */
import { useNavigation } from '@react-navigation/native';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { ReferralBonus } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { getDateFromEpoch } from 'packages/utils/dates';
import { writeDate } from 'packages/utils/writeDate';
import { generateRupiahAmountText } from '../commission';
import { useQueryReferralStakingBonusDetail } from './queries';

/** What a customer got on top of one day's commission, because they stake. */
export default function ReferralStakingBonusDetailScreen() {
  const { colors, route, t } = useCommonProps<'ReferralStakingBonusDetailScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('referral_v2.staking_bonus.title') });
  const { isRefresh, refetchAll } = useGroupQuery();
  // Used twice: it picks the day to ask for, and it stands in for the time shown below when the
  // answer has a null date.
  const { date } = route.params;
  // The query takes text, as the date becomes part of both its cache key and its address. String()
  // makes 1700000000 and "1700000000" the same entry.
  const bonus = useQueryReferralStakingBonusDetail({ date: String(date) });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        p="m"
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        testID="referral_staking_bonus_detail"
      >
        <Section of={bonus}>
          {(known) => (
            <>
              <Box alignItems="center" gap="s" py="xl">
                <ReferralBonus width={42} height={42} color={colors.productPrimary} aria-hidden />
                <Text variant="h2" color="alertSuccess" testID="lbl-detail-staking-bonus-total-amount">
                  {`+ ${generateRupiahAmountText(known.bonus_amount)}`}
                </Text>
              </Box>
              <LabelValue
                label={t('history.detail.label.status')}
                value={
                  <Box alignSelf="flex-end" bg="canvasSecondary" borderRadius="full" px="s" py="xxxs">
                    <Text variant="label12">{t('history.status.success')}</Text>
                  </Box>
                }
              />
              <LabelValue
                label={t('history.detail.label.time')}
                value={writeDate(getDateFromEpoch(Number(known.date ?? date)), 'D MMM YYYY HH:mm')}
              />
            </>
          )}
        </Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}
