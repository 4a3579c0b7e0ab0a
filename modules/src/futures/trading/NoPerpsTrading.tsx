/*
 * Fills the place of a market that can't be traded. A customer logged in to futures sees nothing
 * and is sent to ProMainScreen after a short wait; others get a message and a button that opens
 * the drawer to choose another market.
 */
import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { usePerpsStore } from 'modules/pro/core/public';
import { MarketBar } from 'modules/pro/trade/page/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';

/**
 * Losing focus or unmounting within this time calls the move off.
 */
const SOON_MS = 500;

/** In place of a market that is off, or isn't ours. Who trades futures is led back to the start of Pro. */
export function NoPerpsTrading({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Undefined while no instruments are loaded, which picks the title for an unknown market.
  const isOurs = usePerpsStore(({ instrument }) => instrument.instruments?.has(symbol));
  const leads = usePerpsStore(({ auth }) => auth.isLoggedInPerps);
  // The focus hook stands first so that it is called in every render. Without the focus check a
  // screen in the background would reset navigation under the customer's hands.
  const isLedAway = useIsFocused() && leads;
  useEffect(() => {
    if (!isLedAway) return;
    const timer = setTimeout(() => void navigationService.reset('ProMainScreen'), SOON_MS);
    return () => clearTimeout(timer);
  }, [isLedAway]);
  // Stays below the effect: that has to run even though nothing is drawn.
  if (leads) return null;
  return (
    <>
      <MarketBar />
      <EmptyState
        title={t(isOurs ? 'pro.trade.off.title' : 'pro.trade.unknown_market.title', { market: symbol })}
        text={t('pro.trade.off.desc')}
        button={t('pro.trade.market.change.label')}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
    </>
  );
}
