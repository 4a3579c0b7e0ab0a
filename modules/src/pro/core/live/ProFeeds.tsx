import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  useWebsocketPerpsMargins,
  useWebsocketPerpsMarketList,
  useWebsocketPerpsOpenOrders,
  useWebsocketPerpsOpenPositions,
  useWebsocketPerpsPositions,
} from './futuresFeeds';
import { PerpsFeatureControl } from './PerpsFeatureControl';
import { useWebsocketAssets, useWebsocketProMarketList, useWebsocketTokenStats } from './spotFeeds';
import { useInitWebsocket } from './useInitWebsocket';

/** Keeps all that Pro shows up to date, and draws nothing. It stands once beside the screens of Pro. */
export function ProFeeds() {
  useInitWebsocket();
  useWebsocketProMarketList();
  useWebsocketAssets();
  useWebsocketTokenStats();
  useWebsocketPerpsMarketList();
  useWebsocketPerpsMargins();
  useWebsocketPerpsOpenPositions();
  useWebsocketPerpsOpenOrders();
  useWebsocketPerpsPositions();
  return null;
}

/** Prices of the spot markets for a page that may stand alone, as after a reload. It draws nothing. */
export function SpotMarketFeed() {
  useInitWebsocket();
  useWebsocketProMarketList();
  return null;
}

/** Prices of the futures markets for a page that may stand alone. It draws nothing. */
export function PerpsMarketFeed({ isFocused = true }: { isFocused?: boolean }) {
  useInitWebsocket({ enabled: isFocused });
  useWebsocketPerpsMarketList({ isFocused });
  return null;
}

/**
 * What a list of futures markets needs outside of Pro: prices that move while its screen is in front, and a word in its
 * place when futures are closed.
 */
export const RetailPerpsMarketProvider = ({ children, loading }: { children: ReactNode; loading?: ReactNode }) => (
  <>
    <PerpsMarketFeed isFocused={useIsFocused()} />
    <PerpsFeatureControl loading={loading}>{children}</PerpsFeatureControl>
  </>
);
