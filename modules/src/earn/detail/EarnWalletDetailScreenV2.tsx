import { useNavigation } from '@react-navigation/native';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { Figure } from 'modules/shared/states/Figure';
import { Section } from 'modules/shared/states/Section';
import { StaticIDRValueText, useQueryWallet, WalletLogo } from 'modules/wallet/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { TransactionHistory } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { useBackKey } from 'packages/platform/backKey';
import { Box, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import { useQueryEarnBalances } from '../balances';
import { useCheckEarnStatus } from '../products';
import { FlexibleActions, LockedActions } from './actions';
import { EarnInterestListV2 } from './EarnInterestListV2';
import { EarnLockedList } from './EarnLockedList';

const K_MAX_DP_EARN = 9;

/** What an asset earns, and what the customer has of it there. */
export default function EarnWalletDetailScreenV2() {
  const { colors, navigationService, route, t } = useCommonProps<'EarnWalletDetailScreenV2'>();
  const { initialTab, preferredTenor, isCrossSell = false } = route.params;
  const currencyGroup = (route.params.currencyGroup || 'BTC').toUpperCase();
  const wallet = useQueryWallet({ currencyGroup });
  const status = useCheckEarnStatus(currencyGroup);
  const leave = () => void navigationService.resetWithHomeScreen('WalletDetailScreen', { currencyGroup });
  const goBack = useGoBackOrHome();
  useBackKey(isCrossSell ? leave : goBack);
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('earn.token.header', { token: wallet?.name ?? currencyGroup }),
    onPressBack: isCrossSell ? leave : undefined,
    headerRight: (
      <IconButton
        accessibilityLabel={t('earn.history.header')}
        onPress={() => void navigationService.push('EarnInOutScreen', { currencyGroup })}
        testID="btn-earn-history"
      >
        <TransactionHistory color={colors.inkPrimary} />
      </IconButton>
    ),
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={status}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {({ hasFlexibleEarn, hasLockedEarn }) => (
          <Sides
            {...{ currencyGroup, preferredTenor, hasFlexibleEarn, hasLockedEarn }}
            startsLocked={initialTab === 'locked_earn' ? hasLockedEarn : !hasFlexibleEarn}
          />
        )}
      </Section>
    </ScreenContainer>
  );
}

type SidesProps = {
  currencyGroup: string;
  preferredTenor?: Parameters<typeof LockedActions>[0]['preferredTenor'];
  hasFlexibleEarn: boolean;
  hasLockedEarn: boolean;
  startsLocked: boolean;
};

function Sides({ currencyGroup, preferredTenor, hasFlexibleEarn, hasLockedEarn, startsLocked }: SidesProps) {
  const { t } = useCommonProps();
  const { isRefresh, refetchAll } = useGroupQuery();
  const sides = [
    ...(hasFlexibleEarn ? [{ key: 'flexible', title: t('earn.flexi.tab') }] : []),
    ...(hasLockedEarn ? [{ key: 'locked', title: t('earn.locked.tab') }] : []),
  ];
  const [index, setIndex] = useState(startsLocked ? sides.length - 1 : 0);
  const isLocked = sides[index]?.key === 'locked';
  if (!sides.length) return <BasicErrorView retry={refetchAll} />;
  return (
    <>
      <TabsUnderHead
        head={<TotalBalanceHeader currencyGroup={currencyGroup} />}
        routes={sides}
        currentIndex={index}
        onIndexChange={setIndex}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route }: { route: { key: string } }) =>
          route.key === 'locked' ? (
            <EarnLockedList currencyGroup={currencyGroup} />
          ) : (
            <EarnInterestListV2 currencyGroup={currencyGroup} />
          )
        }
      />
      {isLocked ? (
        <LockedActions currencyGroup={currencyGroup} preferredTenor={preferredTenor} />
      ) : (
        <FlexibleActions currencyGroup={currencyGroup} />
      )}
    </>
  );
}

function TotalBalanceHeader({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useCommonProps();
  const wallet = useQueryWallet({ currencyGroup });
  const balances = useQueryEarnBalances(currencyGroup);
  return (
    <Box flexDirection="row" alignItems="center" px="m" py="l">
      <Box flex={1}>
        <Text variant="label14" color="inkTertiary">
          {t('earn.total_balance.label')}
        </Text>
        <Section of={balances} loading={<Figure of={balances}>{() => ''}</Figure>}>
          {({ total_balance }) => (
            <>
              <DynamicFontSizeText
                text={`${currencyGroup} ${bn(total_balance).dp(K_MAX_DP_EARN).toFormat()}`}
                variant="h1"
                testID="lbl-earn-balance"
              />
              <StaticIDRValueText
                currency={currencyGroup}
                amount={String(total_balance)}
                variant="label14"
                color="inkTertiary"
              />
            </>
          )}
        </Section>
      </Box>
      {wallet && <WalletLogo wallet={wallet} />}
    </Box>
  );
}
