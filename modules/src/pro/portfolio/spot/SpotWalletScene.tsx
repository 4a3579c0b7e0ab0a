/*
 * Lays out the spot wallet as one list, with announcements, chart, buttons and column titles as
 * its head, so that everything scrolls together. The sorting lives here because both sides need
 * it: a press on a column title sets it, and WalletAssetList orders its rows by it.
 */
import { InAppAnnouncementList } from 'modules/announcements/public';
import { K_TRACKING_PAGE_VIEW_WALLET_PRO_SPOT } from 'modules/pro/core/pageViews/public';
import { K_APP_ANNOUNCEMENT_PRO_WALLET_SCREEN } from 'modules/pro/core/public';
import { PRO_WALLET_TEST_IDS as ids } from 'modules/pro/shared/public';
import { Black } from 'modules/pro/shared/wallet/public';
import { SortableHeader } from 'modules/shared/controls/SortableHeader';
import { Box } from 'packages/tessel-ui';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useMemo, useState } from 'react';
import { AssetHistoryChart } from './AssetHistoryChart';
import type { WalletSorting } from './sortWallet';
import { ViewOrderButton } from './ViewOrderButton';
import { WalletActionButton } from './WalletActionButton';
import { WalletAssetList } from './WalletAssetList';

/** The Pro spot wallet: what it is worth, the ways in and out, and its assets. */
export function SpotWalletScene() {
  // Opens with the largest total first; sortWallet keeps rupiah above that and worthless assets
  // below, in either direction.
  const [sorting, setSorting] = useState<WalletSorting>({ field: 'total', isAscending: false });
  useViewEvent(K_TRACKING_PAGE_VIEW_WALLET_PRO_SPOT, null, false);
  // The same element is handed over at each render, so a new sorting does not render the chart and
  // the buttons again. With no dependencies it would go stale if it read the sorting or other
  // state of this component; that is why the column titles are added outside it.
  const head = useMemo(
    () => (
      <>
        <Black>
          <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_WALLET_SCREEN} />
          <AssetHistoryChart />
          <Box height={16} />
        </Black>
        <WalletActionButton />
        <ViewOrderButton />
      </>
    ),
    [],
  );
  return (
    <WalletAssetList
      sorting={sorting}
      head={
        <>
          {head}
          <QuickFilterAssetListHeader sorting={sorting} onPress={setSorting} />
        </>
      }
    />
  );
}

/**
 * Spread into all three column titles, so each knows the current sorting and hands back a complete
 * new one.
 */
type HeaderProps = { sorting: WalletSorting; onPress: (sorting: WalletSorting) => void };

/** The columns of the list, each of which sorts it. */
const QuickFilterAssetListHeader = (header: HeaderProps) => (
  <Box flexDirection="row" gap="s" px="m" py="xs">
    <Box flex={1} alignItems="flex-start">
      <SortableHeader {...header} field="asset" label="pro.wallet.asset.label" testID={ids.btnSortAsset} />
    </Box>
    <Box flex={1} alignItems="flex-end">
      <SortableHeader {...header} field="total" label="pro.wallet.total.label" testID={ids.btnSortTotal} />
    </Box>
    <Box flex={1} alignItems="flex-end">
      <SortableHeader {...header} field="available" label="pro.wallet.available.label" testID={ids.btnSortAvailable} />
    </Box>
  </Box>
);
