/*
 * Loads the joined wallet and shows it as a page with two tabs under a shared head. The section
 * picks between loading state, error with retry, and page, so the page itself only deals with data
 * that is there. The wallet's fields are spread into the page: values feed the head and the
 * allocation tab, assets feed the other tab, and total goes to the head alone.
 */
import { RefreshControl } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { type QueryState, useGroupQuery } from 'packages/network';
import { Box, darkTheme, TesselUIThemeProvider } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { K_TRACKING_PAGE_VIEW_WALLET_OVERVIEW } from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useState } from 'react';
import { ValueFailed } from '../valueChart/ValueFailed';
import type { UnifiedWallet } from './joinWallets';
import { useUnifiedWallet } from './useUnifiedWallet';
import { WalletOverviewAllocation } from './WalletOverviewAllocation';
import { WalletOverviewAssets } from './WalletOverviewAssets';
import { WalletOverviewHead } from './WalletOverviewHead';
import { WalletOverviewLoadingState } from './WalletOverviewLoadingState';

type Props = {
  /** Where it is shown. In Pro its head is black in both themes, as everywhere there. */
  productSource?: 'Pro' | 'Retail';
};

/** Everything that the customer holds across all wallets of the exchange. */
export function WalletOverviewScene({ productSource = 'Pro' }: Props) {
  const { t } = useTranslation();
  const wallet = useUnifiedWallet();
  return (
    <Section
      of={wallet}
      loading={<WalletOverviewLoadingState />}
      failed={(retry) => <ValueFailed title={t('wallet.overview.error.title')} retry={retry} style={{ flex: 1 }} />}
    >
      {(known) => <WalletOverviewPage {...known} refetch={wallet.refetch} productSource={productSource} />}
    </Section>
  );
}

/**
 * The keys steer which tab is rendered: "asset" gives the list of assets, and any other key falls
 * through to the allocation. A new entry here therefore needs its own branch in renderScene.
 */
const pages = [
  { key: 'allocation', title: 'overview.allocation.title' },
  { key: 'asset', title: 'overview.asset.title' },
];

type PageProps = UnifiedWallet & Pick<QueryState<unknown>, 'refetch'> & Required<Props>;

function WalletOverviewPage({ assets, values, total, refetch, productSource }: PageProps) {
  const [index, setIndex] = useState(0);
  // Pulling down goes through this group, whereas the head gets the refetch of the joined wallet.
  const { isRefresh, refetchAll } = useGroupQuery();
  useViewEvent(K_TRACKING_PAGE_VIEW_WALLET_OVERVIEW, { source: productSource }, false);
  const head = <WalletOverviewHead values={values} total={total} refetch={refetch} />;
  return (
    <TabsUnderHead
      head={productSource === 'Pro' ? <Black>{head}</Black> : head}
      routes={pages}
      currentIndex={index}
      onIndexChange={setIndex}
      renderScene={({ route }: { route: { key: string } }) =>
        route.key === 'asset' ? <WalletOverviewAssets assets={assets} /> : <WalletOverviewAllocation values={values} />
      }
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    />
  );
}

/**
 * The provider makes themed colours inside the head resolve against the dark theme. Without it,
 * text meant for a light background would land on the black box.
 */
const Black = ({ children }: { children: React.ReactNode }) => (
  <TesselUIThemeProvider theme={darkTheme}>
    <Box bg="black">{children}</Box>
  </TesselUIThemeProvider>
);
