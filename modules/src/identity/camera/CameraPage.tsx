/*
 * Lays a camera view over the whole of a dark screen and puts a single button on top of it. The
 * button is drawn after the children, so it stays above them and can be pressed. What leaving
 * means is up to the caller: CameraScreen may only step back from its preview, while CodeScanner
 * closes.
 */
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  /** Marks the way out, which lies above all else. */
  Icon: IconComponent;
  onLeave: () => void;
  testID: string;
  children: ReactNode;
};

/** A page that a camera fills from edge to edge. */
export function CameraPage({ Icon, onLeave, testID, children }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The container leaves out the safe areas, so the button adds the inset itself: 47 puts it at
  // 55.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenContainer
      bg="staticDark"
      safeAreaTop={false}
      safeAreaBottom={false}
      statusBarProps={{ backgroundColor: colors.staticDark }}
    >
      {children}
      <Box position="absolute" left={8} style={{ top: top + 8 }}>
        <IconButton
          highlightColor="staticDarkHighlightCanvas"
          accessibilityLabel={t('camera.close.label')}
          onPress={onLeave}
          testID={testID}
        >
          <Icon color={colors.staticLight} />
        </IconButton>
      </Box>
    </ScreenContainer>
  );
}
