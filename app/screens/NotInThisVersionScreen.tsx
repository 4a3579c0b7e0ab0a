import { useRoute } from '@react-navigation/native';
import { HomeHeaderV2 } from 'modules/homes/header/HomeHeaderV2';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { Box, darkTheme, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import { Message } from './Message';

/** First screens of an area: the product switcher above them is the way out. */
const areaHomes: Record<string, keyof typeof FeaturesSwitcherMode | undefined> = {
  ProSplashScreen: 'PRO',
  W3WMainScreen: 'W3W',
};

/**
 * Stands in for a page that this version of the app does not have yet, and says so. It sends nothing and never reports
 * a success; who waits for an answer of the page is told that it was left.
 */
export function NotInThisVersionScreen() {
  const { t } = useTranslation();
  const { name, params } = useRoute();
  const goBackOrHome = useGoBackOrHome();

  const calls = params as { onCancel?: unknown; onBack?: unknown } | undefined;
  const onCancel = useRef<unknown>(undefined);
  onCancel.current = calls?.onCancel;
  // A page that is one step of several hands over to the next step when it is left.
  const leave = typeof calls?.onBack === 'function' ? () => (calls.onBack as () => void)() : goBackOrHome;
  useEffect(
    () => () => {
      if (typeof onCancel.current === 'function') onCancel.current();
    },
    [],
  );

  if (areaHomes[name]) return <AreaNotInThisVersionScreen mode={FeaturesSwitcherMode[areaHomes[name]]} />;
  return (
    <Message
      title={t('not_yet.page.title')}
      desc={t('not_yet.page.desc')}
      ctaText={t('not_yet.page.cta')}
      onPress={leave}
      testID="btn-not-yet"
    />
  );
}

type Mode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];

/** The same for a whole tab or area, under the header that every home has. */
export function AreaNotInThisVersionScreen({ mode = FeaturesSwitcherMode.RETAIL }: { mode?: Mode }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { switchToRetailMode } = useAppSwitcher();
  const way =
    mode === FeaturesSwitcherMode.RETAIL
      ? { desc: 'not_yet.tab.desc', cta: 'not_yet.tab.cta', go: () => navigationService.push('SettingsScreen') }
      : { desc: 'not_yet.area.desc', cta: 'not_yet.area.cta', go: switchToRetailMode };
  return (
    <Box flex={1} bg="canvasPrimary">
      <HomeHeaderV2 mode={mode} />
      {/* The Pro area is dark in both themes. */}
      <TesselUIThemeProvider theme={mode === FeaturesSwitcherMode.PRO ? darkTheme : theme}>
        <Message
          title={t('not_yet.area.title')}
          desc={t(way.desc)}
          ctaText={t(way.cta)}
          onPress={() => void way.go()}
          testID="btn-not-yet"
        />
      </TesselUIThemeProvider>
    </Box>
  );
}
