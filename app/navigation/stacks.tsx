import {
  type ParamListBase,
  type RouteProp,
  useIsFocused,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { hasSeenPriceAlertOnboarding } from 'modules/market/priceAlert/onboardingSeen';
import { setProState, setRetailState, setW3WAppState, stackOfMode } from 'packages/navigation/appSwitcher';
import { framesAtRest } from 'packages/navigation/framesAtRest';
import { lazy } from 'packages/navigation/lazy';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import type { NavigatorName, RouteName, Routes } from 'packages/navigation/routes';
import { getWrappedRoutes } from 'packages/navigation/wrappedRoutes';
import { useNavigationHeader } from 'packages/tessel-ui';
import { type ComponentType, useEffect, useState } from 'react';
import { firstRetailPage } from './firstScreen';
import { gates, holder } from './guards/places';
import { useWeb3Access } from './guards/useWeb3Access';
import { routeTable } from './routeTable';
import { TabStack } from './TabStack';
import { useAnsweredPages } from './useAnsweredPages';
import { useFocusReturn } from './useFocusReturn';
import { useIncomingAddresses } from './useIncomingAddresses';
import './wrapRoutes';

const Stack = createNativeStackNavigator<ParamListBase>();

/** For screens that draw a header of their own, or have none. */
const withoutHeader = { headerShown: false } as const;

/** The routes of a navigator; those that hold a navigator themselves are given as components. */
function screensOf(
  navigator: NavigatorName,
  nested: Partial<Record<RouteName, ComponentType>> = {},
  initialParams?: object,
) {
  return Object.entries(routeTable as Routes)
    .filter(([, entry]) => entry && [entry.in].flat().includes(navigator))
    .map(([name, entry]) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={() => nested[name as RouteName] ?? getWrappedRoutes()[name as RouteName]}
        options={
          nested[name as RouteName] ? { ...withoutHeader, freezeOnBlur: entry.options?.freezeOnBlur } : entry.options
        }
        initialParams={initialParams}
      />
    ));
}

/**
 * An area that lies at the bottom is the one that the customer is in; one that a link pushed on top is a visit.
 */
function useAreaMode(enter: () => void) {
  const isFocused = useIsFocused();
  const isHome = useNavigationState((state) => state.index === 0);
  useEffect(() => {
    if (isFocused && isHome) enter();
  }, [isFocused, isHome, enter]);
}

/** Begins with what price alerts are, until the customer has read it, and with the coin that it was opened for. */
function PriceAlertStack() {
  const { params } = useRoute<RouteProp<{ PriceAlertStack: { currencyGroup?: string } | undefined }>>();
  const [first] = useState(() => (hasSeenPriceAlertOnboarding() ? 'PriceAlertScreen' : 'PriceAlertOnboardingScreen'));
  return (
    <Stack.Navigator layout={framesAtRest} initialRouteName={first} screenOptions={useNavigationHeader({})}>
      {screensOf('PriceAlertStack', {}, { currencyGroup: params?.currencyGroup })}
    </Stack.Navigator>
  );
}

function MainStack() {
  useAreaMode(setRetailState);
  const [first] = useState(firstRetailPage);
  return (
    <Stack.Navigator layout={framesAtRest} initialRouteName={first} screenOptions={useNavigationHeader({})}>
      {screensOf('MainStack', { MainScreen: TabStack, PriceAlertStack })}
    </Stack.Navigator>
  );
}

const ProTabStack = lazy(() => import('./ProTabStack'));

/** Begins with the log-in; whoever comes for one of the tabs finds nothing else beneath it. */
function ProStack() {
  useAreaMode(setProState);
  const { params } = useRoute<RouteProp<{ ProStack: { screen?: string } | undefined }>>();
  const [first] = useState(() => (params?.screen === 'ProMainScreen' ? params.screen : 'ProSplashScreen'));
  return (
    <Stack.Navigator layout={framesAtRest} initialRouteName={first} screenOptions={useNavigationHeader({})}>
      {screensOf('ProStack', { ProMainScreen: ProTabStack })}
    </Stack.Navigator>
  );
}

const W3WTabStack = lazy(() => import('./W3WTabStack'));

function W3WStack() {
  useAreaMode(setW3WAppState);
  useWeb3Access();
  const header = useNavigationHeader({});
  return (
    <Stack.Navigator
      layout={framesAtRest}
      initialRouteName="W3WMainScreen"
      screenOptions={{ ...header, animation: 'none' }}
    >
      {screensOf('W3WStack', { W3WMainScreen: W3WTabStack })}
    </Stack.Navigator>
  );
}

const areas = { MainStack, ProStack, W3WStack };

function Main() {
  const [first] = useState(() => gates[holder()] ?? stackOfMode[retailAppStore.getState().appMode.currAppMode]);
  return (
    <Stack.Navigator layout={framesAtRest} initialRouteName={first} screenOptions={useNavigationHeader({})}>
      {screensOf('Main', areas)}
    </Stack.Navigator>
  );
}

/** Phones turn whatever does not say that it stays upright; a screen further in may still turn, as videos do. */
const upright = { ...withoutHeader, orientation: 'portrait_up' } as const;

/** The root of all screens. */
export function AppStack() {
  useIncomingAddresses();
  useFocusReturn();
  useAnsweredPages();
  return (
    <Stack.Navigator layout={framesAtRest} screenOptions={upright}>
      {screensOf('AppStack', { Main })}
    </Stack.Navigator>
  );
}
