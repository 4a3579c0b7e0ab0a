/*
 * Lays out the landing page of the token as a scrolling column with a two-button bar outside it,
 * so the bar stays put while the column moves. Two sections depend on remote switches that are
 * asked for again and again while the screen is open. The other sections are always placed and get
 * their own data. Pulling down calls the group's refetch, and the buttons lead to the market and
 * to the staking details.
 */
import { useNavigation } from '@react-navigation/native';
import { Widget } from 'modules/announcements/public';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { BuyAndBurn } from '../burns/BuyAndBurn';
import { FloatingButton } from '../FloatingButton';
import { StakingBenefitSlider } from './StakingBenefitSlider';
import { StakingCampaignList } from './StakingCampaignList';

/**
 * In milliseconds, and given to both switches: each is asked for once a second.
 */
const CHECK_MS = 1000;

/** The exchange can take a section away without a release of the app. */
function useIsHidden(section: 'buy_and_burn' | 'market_stats') {
  // The section name is part of the key, so 'buy_and_burn' asks for
  // staking.buy_and_burn_section_hide. Another section needs its name added to the union above.
  const queryKey = `staking.${section}_section_hide`;
  // Hidden means that at least one entry came back. No data, which includes the time before the
  // first answer, counts as visible, so a hidden section can show briefly before it goes.
  return Boolean(useQueryMaintenanceModes({ queryKey, refetchInterval: CHECK_MS }).data?.length);
}

/** What the exchange's own token is, and what staking it brings. */
export default function DovraStakingHomepageScreen() {
  const { i18n, navigationService, t } = useCommonProps();
  // The flag and the function belong together: the spinner of the pull gesture follows isRefresh
  // while refetchAll does the work.
  const { isRefresh, refetchAll } = useGroupQuery();
  const isBurnHidden = useIsHidden('buy_and_burn');
  const areStatisticsHidden = useIsHidden('market_stats');
  useNavigationHeader({ navigation: useNavigation(), title: CURRENCY_DVQ });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        flex={1}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        contentContainerStyle={{ gap: 32, paddingVertical: 16 }}
      >
        <StakingAboutTopSection />
        <StakingBenefitSlider />
        <StakingCampaignList />
        {!isBurnHidden && <BuyAndBurn />}
        {!areStatisticsHidden && (
          <Box px="m">
            <Widget widgetName="dovra_staking_market_statistics" language={i18n.language} />
          </Box>
        )}
      </StyledScrollView>
      <FloatingButton
        firstText={t('dvq.landing.buy.cta')}
        onPressFirstButton={() =>
          void navigationService.navigate('MarketDetailScreen', { currencyGroup: CURRENCY_DVQ })
        }
        secondText={t('dvq.landing.stake_unstake.cta')}
        onPressSecondButton={() => void navigationService.navigate('DovraStakingDetailScreen')}
      />
    </ScreenContainer>
  );
}

/**
 * Logo, name and currency code above a widget. The widget is given the current language, which is
 * why this part reads i18n for itself.
 */
function StakingAboutTopSection() {
  const { i18n } = useCommonProps();
  return (
    <Box px="m" gap="s">
      <Box flexDirection="row" alignItems="center" gap="s">
        <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={56} height={56} />
        <Box flex={1}>
          <Text variant="h1">Dovra Token</Text>
          <Text variant="label14" color="inkTertiary">
            {CURRENCY_DVQ}
          </Text>
        </Box>
      </Box>
      <Widget widgetName="dovra_staking_about" language={i18n.language} />
    </Box>
  );
}
