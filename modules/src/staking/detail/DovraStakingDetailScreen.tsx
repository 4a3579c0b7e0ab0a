/*
 * Sets the staking header over two tabs, benefits and history, with a bar below them that leads to
 * the screens for staking and unstaking an amount. The screen owns the selected tab, so the header
 * can switch it: a press on the ongoing unstake opens the history. Pulling down calls one refetch
 * for the screen, whichever tab is open. The `isCrossSell` parameter decides where going back
 * leads.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletBalanceText } from 'modules/coins/public';
import { useBackToWallet } from 'modules/shared/screen/useBackToWallet';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { HelpOutline } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { useBackKey } from 'packages/platform/backKey';
import { BottomSheetService, Box, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useState } from 'react';
import { FloatingButton } from '../FloatingButton';
import { StakingTransactionList } from '../history/StakingTransactionList';
import { BenefitRoute } from './BenefitRoute';
import { StakingDetailHeaderSection } from './StakingDetailHeaderSection';
import { StakingInformationBottomSheet } from './StakingInformationBottomSheet';

/**
 * These are positions in the `routes` array below and must follow its order: HISTORY is 1 because
 * 'history' is the second route. The scenes themselves go by key, where anything but 'benefit'
 * gives the history.
 */
const [BENEFITS, HISTORY] = [0, 1];

/** What the customer has staked, what that brings, and what has moved. */
export default function DovraStakingDetailScreen() {
  const { colors, navigationService, route, t } = useCommonProps<'DovraStakingDetailScreen'>();
  // The parameters may be missing altogether, as when ToStaking resets to this screen by name
  // alone. That counts as no cross-sell.
  const { isCrossSell = false } = route.params ?? {};
  const { isRefresh, refetchAll } = useGroupQuery();
  const [tab, setTab] = useState(BENEFITS);
  // Both ways back are prepared on every render, because hooks can't be called conditionally. Only
  // the choice between their results depends on the parameter.
  const leave = useBackToWallet(CURRENCY_DVQ);
  const goBack = useGoBackOrHome();
  // The back key and the header's arrow are set separately, so a change to one needs a look at the
  // other. In a cross-sell both take `leave`. Otherwise the key takes `goBack`, while the header
  // gets undefined and is left to its own default.
  useBackKey(isCrossSell ? leave : goBack);
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('dvq.staking.title'),
    onPressBack: isCrossSell ? leave : undefined,
    headerRight: (
      <IconButton
        accessibilityLabel={t('dvq.popup.what_is_staking.title')}
        onPress={() => void BottomSheetService.show({ renderContent: StakingInformationBottomSheet })}
        testID="btn-staking-help"
      >
        <HelpOutline color={colors.inkPrimary} />
      </IconButton>
    ),
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <TabsUnderHead
        head={<StakingDetailHeaderSection onPressOngoingUnstake={() => setTab(HISTORY)} />}
        routes={[
          { key: 'benefit', title: t('dvq.landing.benefits.tab') },
          { key: 'history', title: t('dvq.landing.history.tab') },
        ]}
        currentIndex={tab}
        onIndexChange={setTab}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route: { key } }: { route: { key: string } }) =>
          key === 'benefit' ? <BenefitRoute /> : <StakingTransactionList currencyGroup={CURRENCY_DVQ} />
        }
      />
      <FloatingButton
        header={
          <Box flexDirection="row" justifyContent="space-between" gap="s">
            <Text color="inkTertiary">{t('staking.input.available_balance', { tokenType: CURRENCY_DVQ })}</Text>
            <WalletBalanceText currencyGroup={CURRENCY_DVQ} fontFamily="Inter-SemiBold" flexShrink={1} />
          </Box>
        }
        firstText={t('staking.stake.cta')}
        onPressFirstButton={() => void navigationService.navigate('StakeInputAmountScreen')}
        secondText={t('staking.unstake.cta')}
        onPressSecondButton={() => void navigationService.navigate('UnstakeInputAmountScreen')}
      />
    </ScreenContainer>
  );
}
