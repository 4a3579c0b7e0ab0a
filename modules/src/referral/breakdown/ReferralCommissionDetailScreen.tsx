/*
 * Shows the commission of one day, which the route names by its date. That date picks the query,
 * and the answer fills a header with the total and the number of transactions, a row with the
 * time, and the breakdown by product. The content is built by a callback of Section, which hands
 * it the loaded answer. Pulling the list down asks for a refresh.
 */
import { useNavigation } from '@react-navigation/native';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Referral } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { getDateFromEpoch } from 'packages/utils/dates';
import { writeDate } from 'packages/utils/writeDate';
import { generateRupiahAmountText, useQueryReferralV2CommissionDetail } from '../commission';
import { ReferralCommissionDetailMenuItems } from './ReferralCommissionDetailMenuItems';

/** What the trades of one day have earned the customer. */
export default function ReferralCommissionDetailScreen() {
  const { colors, route, t } = useCommonProps<'ReferralCommissionDetailScreen'>();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('referral_v4.history.detail.commission_incoming.label'),
  });
  // One hook supplies both the spinner's state and the handler of the pull, so the two belong
  // together.
  const { isRefresh, refetchAll } = useGroupQuery();
  // Made text because the query takes text and keeps it in its key: 1700000000 as a number and as
  // text then lead to the same entry.
  const date = String(route.params.date);
  // The date is part of the query key, so each day is cached on its own. The query runs only while
  // the customer is logged in.
  const commission = useQueryReferralV2CommissionDetail({ date });
  // The time row prefers last_updated_at and falls back on the day from the route. Both count
  // seconds, but the route's is text, hence the Number call: without last_updated_at, a date of
  // '1700000000' becomes 1700000000 before it is turned into a date. A missing number of
  // transactions is told as 0. Lower case is applied after translation, so it affects the whole
  // phrase and not just the number's unit.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        testID="referral_commission_detail"
      >
        <Section of={commission}>
          {(known) => (
            <>
              <Box alignItems="center" gap="s" py="xl">
                <Referral width={38} height={38} color={colors.productPrimary} aria-hidden />
                <Text fontFamily="Inter-SemiBold" accessibilityRole="header">
                  {`${t('history.referral_commission.entry')} (IDRT)`}
                </Text>
                <Text variant="h2" color="alertSuccess" testID="lbl-detail-commission-total-amount">
                  {`+ ${generateRupiahAmountText(known.total_amount)}`}
                </Text>
                <Box bg="canvasSecondary" borderRadius="full" px="s" py="xxxs">
                  <Text variant="label12">
                    {t('referral_v2.commission_summary.referral_commission_transaction', {
                      transaction_number: known.total_transaction ?? 0,
                    }).toLowerCase()}
                  </Text>
                </Box>
              </Box>
              <LabelValue
                label={t('history.detail.label.time')}
                value={writeDate(getDateFromEpoch(Number(known.last_updated_at ?? date)), 'D MMM YYYY')}
                containerCss={{ marginBottom: 16 }}
              />
              <ReferralCommissionDetailMenuItems payloadData={known} useV2CopyForReferralLevel />
            </>
          )}
        </Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}
