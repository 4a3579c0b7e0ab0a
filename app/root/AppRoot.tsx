/*
 * Draws the root of the app: theme and splash context outside, then one navigation container, and
 * inside it the providers, the screens, the hosts for popups and the listeners. When the container
 * mounts, its instance goes to the navigation services, so code outside React can navigate too.
 * When its first screens are ready, error monitoring learns of it and the system's splash goes.
 * Whatever needs navigation or the shared providers has to stand inside both.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { DebugFloatingButton } from 'modules/debug/public';
import { VerifyEmailAddressModalProvider } from 'modules/identity/email/VerifyEmailAddressModalProvider';
import { ScreenshotListener } from 'modules/notification/ScreenshotListener';
import { FeatureControlProvider } from 'modules/pro/core/featureControl/FeatureControlProvider';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { LoadingCircle } from 'packages/components/loaders';
import { activeEnvironmentConfig } from 'packages/config';
import { useTranslation } from 'packages/i18n';
import { NavigationService, navigationService } from 'packages/navigation';
import { registerNavigationContainer } from 'packages/platform/errorMonitor';
import { usePageLanguage } from 'packages/platform/pageLanguage';
import { besideBars, SystemBars } from 'packages/platform/systemBars';
import { Box, lightTheme, useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, type ReactNode, useCallback, useMemo } from 'react';
import { linkingConfig } from '../navigation/linking';
import { routeTable } from '../navigation/routeTable';
import { AppStack } from '../navigation/stacks';
import { RootListeners } from './RootListeners';
import { ServiceHosts } from './ServiceHosts';
import { SplashScreenProvider, useSplashScreen } from './SplashScreenContext';
import { UtilityComponents } from './UtilityComponents';

type Container = ReturnType<typeof useNavigationContainerRef<ParamListBase>>;

const Resolving = () => (
  <Box flex={1} alignItems="center" justifyContent="center" bg="canvasPrimary">
    <LoadingCircle />
  </Box>
);

/**
 * Takes the full width up to the limit from useColumnWidth, and is centred beyond it. Only the
 * screens stand in it; the hosts and listeners are its siblings, so the limit does not narrow
 * them.
 */
const Column = ({ children }: { children: ReactNode }) => (
  <Box flex={1} width="100%" maxWidth={useColumnWidth()} alignSelf="center">
    {children}
  </Box>
);

/** What the browser's tab says; a screen without a title of its own is no reason to show the name of its route. */
const documentTitle = {
  // A title of 'Send' gives 'Send | Dovra'; a missing or empty one gives 'Dovra'.
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} | Dovra` : 'Dovra'),
};

/**
 * Lays the app's colours over the library's default theme, which still supplies the rest. The
 * result is memoised on the palette, so the container gets the same object until the colours
 * change.
 */
function useNavigationTheme() {
  const { colors } = useTheme();
  return useMemo(
    () => ({
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        background: colors.canvasPrimary,
        border: colors.inkSecondary,
        card: colors.canvasElevation,
        primary: colors.productPrimary,
        text: colors.inkPrimary,
      },
    }),
    [colors],
  );
}

/**
 * Takes no props, so with memo it draws again only when a hook or context that it reads changes.
 */
const NavigationShell = memo(function NavigationShell() {
  const isLight = useTheme().theme === lightTheme;
  const { startAnimation } = useSplashScreen();
  // Runs above the I18nextProvider in UtilityComponents, so the language cannot come from that
  // provider.
  usePageLanguage(useTranslation().i18n.language);
  const container = useNavigationContainerRef<ParamListBase>();

  // Has to keep its identity: React would call a new ref callback on each render, first the old
  // one with null and then the new one with the instance.
  const bind = useCallback(
    (instance: Container | null) => {
      // A callback stands in the place of the ref object, so the object is filled by hand; onReady
      // passes it on.
      container.current = instance;
      // On unmount the ref is emptied, but the services are not told and keep the navigator they
      // had.
      if (!instance) return;
      NavigationService.setNavigator(instance);
      NavigationService.setRoutes(routeTable);
      void navigationService.setTopLevelNavigator(instance);
    },
    [container],
  );

  // Runs after bind, so the container that is registered here already holds its instance. The
  // splash is hidden this late so that it covers the time in which the first link is resolved.
  const onReady = () => {
    registerNavigationContainer(container);
    startAnimation();
    SplashScreen.hide();
  };

  return (
    <Box flex={1} bg="canvasPrimary" style={besideBars({ isLight })}>
      <SystemBars isLight={isLight} />
      <NavigationContainer
        ref={bind}
        linking={linkingConfig}
        theme={useNavigationTheme()}
        fallback={<Resolving />}
        documentTitle={documentTitle}
        onReady={onReady}
      >
        <UtilityComponents>
          <ScreenshotListener>
            <FeatureControlProvider>
              <VerifyEmailAddressModalProvider>
                <Column>
                  <AppStack />
                </Column>
                <ServiceHosts />
                <RootListeners />
                {!activeEnvironmentConfig.IS_PRODUCTION && <DebugFloatingButton />}
              </VerifyEmailAddressModalProvider>
            </FeatureControlProvider>
          </ScreenshotListener>
        </UtilityComponents>
      </NavigationContainer>
    </Box>
  );
});

/**
 * The shell reads the theme itself, so ThemeProvider has to be above it and not within it.
 */
export function AppRoot() {
  return (
    <ThemeProvider>
      <SplashScreenProvider>
        <NavigationShell />
      </SplashScreenProvider>
    </ThemeProvider>
  );
}
