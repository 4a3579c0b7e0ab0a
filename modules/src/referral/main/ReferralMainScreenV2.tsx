/*
 * Builds the referral home page. Logged-in customers see their balance, friend counts and total
 * commission, and guests a title in their place; the steps, rates and invite button are there for
 * both. The route's section parameter can open a sheet, scroll to the breakdown or preselect the
 * pro rates. Sheets that open by themselves go through usePrompt, under two conditions that
 * exclude each other. Pulling the page down calls refetchAll of the group query.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { useAuth } from 'packages/auth';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ChevronRight } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { usePrompt } from 'packages/prompts';
import { Box, Button, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { generateRupiahAmountText, useQueryReferralV2Stats } from '../commission';
import { RefereeCountCards } from '../friends/RefereeCountCards';
import { useInviteFriends } from '../share/useInviteFriends';
import { ClaimCard } from './ClaimCard';
import { CommissionRates } from './CommissionRates';
import { CommissionSteps } from './CommissionSteps';
import { isReferralOnboardingOpened, showReferralOnboardingBottomSheet } from './onboarding';
import { ReferralMainRightHeader } from './ReferralMainRightHeader';
import { useFriendCode } from './useFriendCode';

/** Friends whom the customer has invited, and what that earns. */
export default function ReferralMainScreenV2() {
  const { navigationService, route, t } = useCommonProps<'ReferralMainScreenV2'>();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('referral.main.header'),
    headerRight: <ReferralMainRightHeader />,
  });
  const { isLoggedIn } = useAuth();
  const { isRefresh, refetchAll } = useGroupQuery();
  const invite = useInviteFriends();
  const friendCode = useFriendCode();
  const scroll = useRef<ScrollViewInstance>(null);
  // 'input-code' and 'invite-friends' lead to a sheet, 'commission-breakdown' scrolls and 'pro'
  // picks the rates. Without a section the page opens at the top with retail rates.
  const section = route.params?.section;

  /** The sheet that the way here leads to. */
  const sheet = section === 'input-code' || section === 'invite-friends' ? section : undefined;
  // Name of the sheet last opened from the route, kept so that it is not due again on the next
  // render. A name does more than a boolean would: after 'input-code', a change of the section to
  // 'invite-friends' makes the prompt due once more.
  const [opened, setOpened] = useState<string>();
  usePrompt({
    kind: 'guide',
    isDue: sheet !== undefined && sheet !== opened,
    open: () => {
      // Marked before the sheet opens, so the prompt does not stay due while the sheet is up.
      setOpened(sheet);
      return sheet === 'input-code' ? friendCode.open() : invite();
    },
  });
  // The introduction is for logged-in customers who have not yet been through it. It holds back
  // when the route asks for a sheet, so the two do not compete. The stored flag is read anew on
  // each render.
  usePrompt({
    kind: 'guide',
    isDue: isLoggedIn && !sheet && !isReferralOnboardingOpened(),
    open: () => showReferralOnboardingBottomSheet('main'),
  });

  // The invite button stands outside the scroll view and stays in reach however far the page is
  // scrolled.
  return (
    <ScreenContainer safeAreaTop={false} pb="m" testID="referral_main">
      <StyledScrollView
        ref={scroll}
        contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        {isLoggedIn ? (
          <>
            <ClaimCard />
            <Box gap="s">
              <Text variant="h3" accessibilityRole="header">
                {t('referral.main.friends.title')}
              </Text>
              <RefereeCountCards />
              <Row
                label={t('referral.main.friends.cta')}
                onPress={() => void navigationService.navigate('ReferralDetailScreen', { tab: 'friends-list' })}
              />
            </Box>
            <Box
              onLayout={({ nativeEvent }) => {
                // The offset is known only after layout, so the scroll starts here and not in an
                // effect on mount. The box is a direct child of the scrolled content, as fragments
                // add no view, and its y can therefore be used as it is. If cards above change
                // height when their data arrives, layout fires again and the position is
                // corrected.
                if (section === 'commission-breakdown') scroll.current?.scrollTo({ y: nativeEvent.layout.y });
              }}
            >
              <CommissionBreakdown />
            </Box>
          </>
        ) : (
          <Text variant="h2">{t('referral.main.guest.title')}</Text>
        )}
        <CommissionSteps />
        <Box gap="xs">
          <CommissionRates first={section === 'pro' ? 'pro' : 'retail'} />
          <Row
            label={t('referral.main.calculation.cta')}
            onPress={() => void navigationService.navigate('ReferralDetailAndSimulationScreen')}
          />
          <Row label={t('referral.main.code.label')} value={friendCode.code} onPress={() => void friendCode.open()} />
        </Box>
      </StyledScrollView>
      <Button mx="m" mt="s" onPress={() => void invite()} testID="btn-referral-home-invite">
        {t('referral_v4.invite_friends.cta')}
      </Button>
    </ScreenContainer>
  );
}

/**
 * Being a component of its own, it calls the stats hook only when it is rendered, which the screen
 * does for logged-in customers alone.
 */
function CommissionBreakdown() {
  const { navigationService, t } = useCommonProps();
  const stats = useQueryReferralV2Stats();
  return (
    <Box>
      <Text variant="h3" accessibilityRole="header" mb="xs">
        {t('referral_v4.total.alltime_commission.label')}
      </Text>
      <Figure of={stats} variant="h2">
        {({ total_amount }) => generateRupiahAmountText(total_amount)}
      </Figure>
      <Row
        label={t('referral.main.breakdown.cta')}
        onPress={() => void navigationService.navigate('ReferralDetailScreen', { tab: 'stats' })}
      />
      <Row
        label={t('referral.main.stats.cta')}
        onPress={() => void navigationService.navigate('ReferralCommissionStatsScreen')}
      />
    </Box>
  );
}

/**
 * The value is left out when it is undefined or empty. The row for the friend code thus keeps its
 * label and arrow and can still be pressed when there is no code to show.
 */
function Row({ label, value, onPress }: { label: string; value?: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" minHeight={48} onPress={onPress}>
      <Text flex={1}>{label}</Text>
      {value ? <Text color="inkSecondary">{value}</Text> : null}
      <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
