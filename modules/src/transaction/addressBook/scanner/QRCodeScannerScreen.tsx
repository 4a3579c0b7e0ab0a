import { useIsFocused } from '@react-navigation/native';
import { ContentAwareCamera } from 'modules/identity/camera/public';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Close, ScanQR } from 'packages/icons';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { useRef } from 'react';
import { StyleSheet, Vibration } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScanBand } from './ScanBand';

const BUZZ_MS = 100;

/** Reads one code for whoever has opened it. */
export default function QRCodeScannerScreen() {
  const { colors, route, t } = useCommonProps<'QRCodeScannerScreen'>();
  const isFocused = useIsFocused();
  const close = useCloseItself();
  const { top, bottom } = useSafeAreaInsets();
  // The camera goes on seeing the code until it is closed.
  const hasRead = useRef(false);
  const take = (text: string) => {
    if (hasRead.current || !text) return;
    hasRead.current = true;
    // A pattern begins with a pause on Android.
    Vibration.vibrate(BUZZ_MS);
    route.params?.onScanned?.(text);
    close();
  };
  return (
    <ScreenContainer
      bg="staticDark"
      safeAreaTop={false}
      safeAreaBottom={false}
      statusBarProps={{ backgroundColor: colors.staticDark }}
    >
      {isFocused && (
        <ContentAwareCamera lens="back" onCode={take}>
          {() => (
            <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
              <ScanBand />
              <Box
                flexDirection="row"
                alignItems="center"
                alignSelf="center"
                gap="xs"
                px="m"
                py="xs"
                borderRadius="full"
                // Readable also when the camera sees something white.
                bg="staticDark"
                style={{ marginBottom: bottom + 24 }}
              >
                <ScanQR color={colors.staticLight} aria-hidden />
                <Text variant="label14" color="staticLight">
                  {t('send.camera.label')}
                </Text>
              </Box>
            </Box>
          )}
        </ContentAwareCamera>
      )}
      <Box position="absolute" left={8} style={{ top: top + 8 }}>
        <IconButton
          highlightColor="staticDarkHighlightCanvas"
          accessibilityLabel={t('camera.close.label')}
          onPress={close}
          testID="btn-close"
        >
          <Close color={colors.staticLight} />
        </IconButton>
      </Box>
    </ScreenContainer>
  );
}
