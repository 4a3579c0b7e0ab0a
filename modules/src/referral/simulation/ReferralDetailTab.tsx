/*
 * Explains how commission is earned and shows the rates, above a button for inviting friends. One
 * rates query feeds the promotion banner, the table and the two lines under it. The introduction,
 * the disclaimer and the button stand outside that section and so don't wait for the rates.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Booster } from 'packages/icons';
import { useNavigateByLink } from 'packages/navigation/links';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { writeDate } from 'packages/utils/writeDate';
import { type ReferralPromo, useQueryReferralV2Rates } from '../commission';
import { HandIcon } from '../referrer/HandIcon';
import { useInviteFriends } from '../share/useInviteFriends';
import { RateTable } from './RateTable';
import { isPromoRunning, showRate } from './rates';

/** How commission is earned, and how much it is. */
export function ReferralDetailTab() {
  const { t } = useTranslation();
  // Section passes the rates on as known, in which parts may still be absent. A promotion that is
  // missing or not running gives no banner, and a missing list shows as '-'. isPromoRunning would
  // turn down a missing promotion by itself; the check in front of it narrows the type for
  // PromoBanner.
  const rates = useQueryReferralV2Rates();
  // The hook reads the login and email state during render; the checks themselves run when the
  // button is pressed, so a press may lead to a prompt instead of the sheet.
  const invite = useInviteFriends();
  return (
    <Box flex={1}>
      <StyledScrollView contentContainerStyle={{ padding: 16, gap: 24 }} testID="detail-referral">
        <Box alignItems="center" gap="xs">
          <HandIcon width={96} height={96} />
          <Text variant="h2" textAlign="center" accessibilityRole="header">
            {t('referral_v4.commission_calculation.invite_friends.title')}
          </Text>
          <Text color="inkSecondary" textAlign="center">
            {t('referral_v4.commission_calculation.invite_friends.desc')}
          </Text>
        </Box>
        <Section of={rates}>
          {(known) => (
            <Box gap="xl">
              <Box>
                {known.promo && isPromoRunning(known.promo) && <PromoBanner promo={known.promo} />}
                <RateTable rates={known} />
              </Box>
              <Box gap="xs">
                <Text variant="h3" accessibilityRole="header">
                  {t('referral_v4.history.friend_level.commission.referral.label')}
                </Text>
                <Text color="inkSecondary">{t('referral_v4.history.friend_level.commission.referral.desc2')}</Text>
                <LabelValue
                  label={t('referral_v4.commission_calculation.dovra.label')}
                  value={t('referral_v4.commission_calculation.%.txn.label', {
                    amount: showRate(known.retail?.[0]?.percentage),
                  })}
                  valueWidth={2}
                />
                <LabelValue
                  label={t('referral_v4.commission_calculation.spot_futures.label')}
                  value={t('referral_v4.commission_calculation.spot_futures.percentage.desc', {
                    value: showRate(known.pro?.[0]?.percentage),
                  })}
                  valueWidth={2}
                />
              </Box>
            </Box>
          )}
        </Section>
        <Text variant="label12" color="inkSecondary">
          {t('referral_v4.commission_calculation.spot_futures.disclaimer')}
        </Text>
      </StyledScrollView>
      <Button containerProps={{ mx: 'm', my: 's' }} onPress={invite} testID="btn-detail-simulation-referral-primary">
        {t('referral_v4.invite_friends.cta')}
      </Button>
    </Box>
  );
}

/**
 * Relies on its parent to render it only while the promotion runs. That check has already parsed
 * end_promo_at, so a readable date arrives here, written in a form like 31 Jan 2026.
 */
function PromoBanner({ promo: { end_promo_at, deeplink } }: { promo: ReferralPromo }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Without a deeplink the banner only informs: the touch area is disabled, and the check in
  // onPress also gives navigateByLink a link that is certain to exist.
  const navigateByLink = useNavigateByLink();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={44}
      px="m"
      mb="xs"
      bg="subduedWarning"
      borderRadius="s"
      disabled={!deeplink}
      onPress={() => deeplink && navigateByLink(deeplink)}
    >
      <Text variant="label12" flexShrink={1} testID="lbl-detail-referral-promo">
        {t('referral.promo.until.label', { date: writeDate(end_promo_at, 'D MMM YYYY') })}
      </Text>
      <Booster width={16} height={16} color={colors.inkWarning} aria-hidden />
    </TouchableOpacity>
  );
}
