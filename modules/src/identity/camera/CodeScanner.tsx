import { useIsFocused } from '@react-navigation/native';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { Close, ScanQR } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, Vibration } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CameraPage } from './CameraPage';
import { ContentAwareCamera } from './ContentAwareCamera';
import { ScanBand } from './ScanBand';

const BUZZ_MS = 100;

type Props = {
  onScanned?: (text: string) => void;
  /** What the camera is to be held at. */
  label: string;
  isLampOn?: boolean;
  /** Below the picture, above its label. */
  children?: ReactNode;
};

/** The page of a camera that reads one code for whoever has opened it, and closes. */
export function CodeScanner({ onScanned, label, isLampOn, children }: Props) {
  const { colors } = useTheme();
  const isFocused = useIsFocused();
  const close = useCloseItself();
  const { bottom } = useSafeAreaInsets();
  // The camera goes on seeing the code until it is closed.
  const hasRead = useRef(false);
  const take = (text: string) => {
    if (hasRead.current || !text) return;
    hasRead.current = true;
    // A pattern begins with a pause on Android.
    Vibration.vibrate(BUZZ_MS);
    onScanned?.(text);
    close();
  };
  return (
    <CameraPage Icon={Close} onLeave={close} testID="btn-close">
      {isFocused && (
        <ContentAwareCamera lens="back" isLampOn={isLampOn} onCode={take}>
          {() => (
            <Box pointerEvents="box-none" style={StyleSheet.absoluteFill}>
              <ScanBand />
              {children}
              <Box
                flexDirection="row"
                alignItems="center"
                alignSelf="center"
                gap="xs"
                px="m"
                py="xs"
                borderRadius="full"
                pointerEvents="none"
                // Readable also when the camera sees something white.
                bg="staticDark"
                style={{ marginBottom: bottom + 24 }}
              >
                <ScanQR color={colors.staticLight} aria-hidden />
                <Text variant="label14" color="staticLight">
                  {label}
                </Text>
              </Box>
            </Box>
          )}
        </ContentAwareCamera>
      )}
    </CameraPage>
  );
}
