/*
 * Draws the bar above each area's home: the area switcher on the left, the inbox and profile
 * buttons on the right. The outer component just decides on the theme, and the inner one draws.
 * The mode picks the colours and the profile screen, while the switching itself comes from the app
 * switcher's hook.
 */
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { User } from 'packages/icons/User';
import { navigationService } from 'packages/navigation';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { Box, darkTheme, IconButton, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { K_PRO_HOME_HEADER_HEIGHT } from './constants';
import { FeaturesSwitcher } from './FeaturesSwitcher';
import { InboxButton } from './InboxButton';

type Mode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];

/**
 * One entry for each mode, as the button looks its target up without a fallback. They are
 * functions so that nothing navigates before the press.
 */
const profileOf = {
  [FeaturesSwitcherMode.PRO]: () => navigationService.navigate('ProProfileScreen'),
  [FeaturesSwitcherMode.W3W]: () => navigationService.push('W3WSettingsScreen'),
  [FeaturesSwitcherMode.RETAIL]: () => navigationService.push('SettingsScreen'),
};

type Props = {
  mode: Mode;
  /** While the area is closed there is only the way out of it. */
  isClosed?: boolean;
};

/** The top of each area's home. The Pro area is black in both themes, and so are its texts light in both. */
export function HomeHeaderV2(props: Props) {
  // The other areas keep the theme that surrounds them.
  if (props.mode !== FeaturesSwitcherMode.PRO) return <Header {...props} />;
  return (
    <TesselUIThemeProvider theme={darkTheme}>
      <Header {...props} />
    </TesselUIThemeProvider>
  );
}

/**
 * Kept apart from the exported component because useTheme reads the nearest provider above it:
 * called in the outer one, it would miss the dark theme set there.
 */
function Header({ mode, isClosed = false }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { switchToRetailMode, switchToProMode, handleOnSwitchToW3W } = useAppSwitcher();
  const { top } = useSafeAreaInsets();
  const isProMode = mode === FeaturesSwitcherMode.PRO;

  // The safe area is padding outside the fixed height, so an inset of 40 gives 40 + 58 = 98 in
  // all, and the background reaches up behind the status bar. A closed area hides the buttons by
  // style: they stay mounted, the inbox query with them, and the switcher remains as the way out.
  return (
    <Box bg={isProMode ? 'black' : 'canvasPrimary'} style={{ paddingTop: top }}>
      <Box height={K_PRO_HOME_HEADER_HEIGHT} pl="m" pr="xs" flexDirection="row" alignItems="center">
        <FeaturesSwitcher
          mode={mode}
          switchToRetailMode={switchToRetailMode}
          switchToProMode={switchToProMode}
          onPressSwitchToWeb3={handleOnSwitchToW3W}
        />
        <Box flex={1} flexDirection="row" justifyContent="flex-end" style={isClosed && { display: 'none' }}>
          <InboxButton isProMode={isProMode} />
          <IconButton
            onPress={() => void profileOf[mode]()}
            highlightColor={isProMode ? 'staticDarkHighlightCanvas' : 'highlightCanvas'}
            {...createTestProps('btn-account')}
            accessibilityLabel={t('home.header.profile')}
          >
            <User color={isProMode ? colors.staticLight : colors.inkPrimary} />
          </IconButton>
        </Box>
      </Box>
    </Box>
  );
}
