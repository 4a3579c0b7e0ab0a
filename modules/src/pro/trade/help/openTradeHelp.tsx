import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import type { TradeHelpPage } from './pages';

const BottomSheetTradeHelp = lazy(() => import('./BottomSheetTradeHelp'));

/** Explains the kinds of orders, beginning with the page that was asked for. */
export const openTradeHelp = (initialPage: TradeHelpPage): void =>
  void BottomSheetService.show({
    snapPoints: ['75%'],
    renderContent: ({ close }) => (
      <Suspense>
        <BottomSheetTradeHelp close={close} initialPage={initialPage} />
      </Suspense>
    ),
  });
