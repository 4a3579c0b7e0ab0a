/*
 * Builds the final component for each route table entry that has a screen, and registers a
 * callback that returns them by route name. Screens are wrapped from the inside out: the error
 * page sits closest to the screen and the group query is outermost. An entry's flags decide which
 * optional layers go in between, so the order of the steps in wrap is the order of nesting on
 * screen.
 */
import { withAuthGuard } from 'modules/security/withAuthGuard';
import { lazy } from 'packages/navigation/lazy';
import type { RouteEntry } from 'packages/navigation/routes';
import { provideWrappedRoutes, type WrappedRoutes } from 'packages/navigation/wrappedRoutes';
import { withGroupQuery } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { withViewEvent } from 'packages/tracking/withViewEvent';
import type { ComponentType, ReactNode } from 'react';
import { MaintenanceModeStrapi } from './guards/MaintenanceModeStrapi';
import { routeTable } from './routeTable';
import { withErrorPage } from './withErrorPage';

// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
type Screen = ComponentType<any>;

export function withMaintenanceMode(Component: Screen): Screen {
  return function ScreenWithMaintenance(props) {
    return (
      <MaintenanceModeStrapi>
        <Component {...props} />
      </MaintenanceModeStrapi>
    );
  };
}

export function withThemeableViewBackground(Component: Screen): Screen {
  return function ScreenOnCanvas(props) {
    return (
      <Box flex={1} bg="canvasPrimary">
        <Component {...props} />
      </Box>
    );
  };
}

const WalletGate = lazy<{ children?: ReactNode; hasHeader: boolean }>(
  () => import('modules/web3-wallet/keys/gate/WalletGate'),
);

function withWallet(Component: Screen, hasHeader: boolean): Screen {
  return function WalletScreen(props) {
    return (
      <WalletGate hasHeader={hasHeader}>
        <Component {...props} />
      </WalletGate>
    );
  };
}

function wrap(screen: Screen, entry: Omit<RouteEntry, 'screen'>): Screen {
  const { trackEvent, isWithPathAndParams, isForCustomers, isForWallet, isOpenInMaintenance, options } = entry;
  let wrapped = withErrorPage(screen);
  if (trackEvent) wrapped = withViewEvent(wrapped, trackEvent, undefined, isWithPathAndParams);
  // A missing header option counts as a shown header; only an explicit false turns it off.
  if (isForWallet) wrapped = withWallet(wrapped, options?.headerShown !== false);
  if (isForCustomers) wrapped = withAuthGuard(wrapped);
  // Added unless the entry opts out, and after the auth guard, so the maintenance layer encloses
  // the guard as well as the screen.
  if (!isOpenInMaintenance) wrapped = withMaintenanceMode(wrapped);
  return withGroupQuery(withThemeableViewBackground(wrapped));
}

// An entry without a screen becomes an empty list, which flatMap drops, so its name is absent from
// the result.
provideWrappedRoutes(
  () =>
    Object.fromEntries(
      Object.entries(routeTable).flatMap(([name, { screen, ...entry }]) =>
        screen ? [[name, wrap(screen, entry)]] : [],
      ),
    ) as WrappedRoutes,
);
