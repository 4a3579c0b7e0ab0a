/*
 * Opens the earn page of one asset and decides which of its sides exist. `useCheckEarnStatus`
 * drives both the body, through `Section`, and the header title, through `useTitle`. With at least
 * one side the tabs are shown; with none, the view for an empty search. The route's parameters set
 * the asset, the first tab, the preferred tenor and where going back leads.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallet } from 'modules/coins/public';
import { useBackToWallet } from 'modules/shared/screen/useBackToWallet';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { TransactionHistory } from 'packages/icons';
import { useBackKey } from 'packages/platform/backKey';
import { IconButton, useNavigationHeader } from 'packages/tessel-ui';
import { useCheckEarnStatus } from '../products';
import { EarnTransactionTabs } from './EarnTransactionTabs';

/** What an asset earns, and what the customer has of it there. */
export default function EarnWalletDetailScreenV2() {
  const { route } = useCommonProps<'EarnWalletDetailScreenV2'>();
  const { initialTab, preferredTenor, isCrossSell = false } = route.params;
  // `||` also replaces an empty string, not just a missing parameter. Upper case is needed further
  // down: the flexible rate sheet compares asset names in capitals with this value, so "btc" would
  // match nothing there.
  const currencyGroup = (route.params.currencyGroup || 'BTC').toUpperCase();
  const status = useCheckEarnStatus(currencyGroup);
  const leave = useBackToWallet(currencyGroup);
  const goBack = useGoBackOrHome();
  // The device's back key and the header's button are set separately and have to agree. After a
  // cross-sell both call `leave`; otherwise the key gets `goBack`, and the header is given no
  // handler of its own. Both callbacks are made on every render, since hooks can't be called
  // conditionally.
  useBackKey(isCrossSell ? leave : goBack);
  useNavigationHeader({
    navigation: useNavigation(),
    title: useTitle(currencyGroup, status.data),
    onPressBack: isCrossSell ? leave : undefined,
    headerRight: <EarnInOutEntryButton currencyGroup={currencyGroup} />,
  });
  // The check on the two flags is what keeps the promise of `EarnTransactionTabs` that `sides`
  // holds at least one entry. Flexible comes first when both exist, so it is the left tab and the
  // one opened unless `initialTab` is 'locked_earn'.
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={status}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {({ hasFlexibleEarn, hasLockedEarn }) =>
          hasFlexibleEarn || hasLockedEarn ? (
            <EarnTransactionTabs
              currencyGroup={currencyGroup}
              sides={[
                ...(hasFlexibleEarn ? (['flexible'] as const) : []),
                ...(hasLockedEarn ? (['locked'] as const) : []),
              ]}
              startsLocked={initialTab === 'locked_earn'}
              preferredTenor={preferredTenor}
            />
          ) : (
            <EmptySearchComponent searchValue={currencyGroup} />
          )
        }
      </Section>
    </ScreenContainer>
  );
}

/** Tabs name the two sides by themselves. */
function useTitle(currencyGroup: string, status: ReturnType<typeof useCheckEarnStatus>['data']): string {
  const { t } = useCommonProps();
  // Stays above the early return, as hooks must run in the same order on every render.
  const wallet = useQueryWallet({ currencyGroup });
  // The title is also empty while the status is unknown, so that no name appears that would have
  // to change a moment later.
  if (!status || status.hasBothEarnType) return '';
  // A locked side alone gets a fixed title. Otherwise the wallet's name is used, or the currency's
  // code until the wallet is known.
  return status.hasLockedEarn
    ? t('earn.interest&limit.table.limit.locked_desc')
    : t('earn.token.header', { token: wallet?.name ?? currencyGroup });
}

function EarnInOutEntryButton({ currencyGroup }: { currencyGroup: string }) {
  const { colors, navigationService, t } = useCommonProps();
  return (
    <IconButton
      accessibilityLabel={t('earn.history.header', { currency: currencyGroup })}
      onPress={() => void navigationService.push('EarnInOutScreen', { currencyGroup })}
      testID="btn-earn-history"
    >
      <TransactionHistory color={colors.inkPrimary} />
    </IconButton>
  );
}
