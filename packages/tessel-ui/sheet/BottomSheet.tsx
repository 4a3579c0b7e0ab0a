/*
 * Places a sheet's panel at the foot of the screen and handles the back button and the backdrop.
 * Either one tells the caller first and then calls `close`; the host answers with `isClosing`,
 * which hides the surface while the sheet is still mounted. The panel's measured layout is kept in
 * state and supplies both its upper edge for messages and the height of its rise.
 */
import { useTranslation } from 'packages/i18n';
import { KeyboardAvoidingView } from 'packages/platform/keyboard';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import { useContext, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useSheetBelowMessages } from '../snackbar/controlsInView';
import { Surface } from '../surface/Surface';
import { useTheme } from '../theme/ThemeContext';
import { SheetPanel } from './SheetPanel';
import type { BottomSheetShowOptions, SheetControls } from './types';

type BottomSheetProps = Omit<BottomSheetShowOptions, 'onCancelCallback'> &
  SheetControls & {
    /** Another sheet in the same place starts afresh: nothing typed into the last one is left. */
    id: number;
    isClosing: boolean;
  };

/** The panel above the dimmed page, as its host shows it. */
export function BottomSheet({ id, isClosing, onOverlayPress, onBackPress, ...panel }: BottomSheetProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Null without a provider, in which case the top inset counts as 0 in the panel's greatest
  // height.
  const insets = useContext(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();
  const [panelPlace, setPanelPlace] = useState<{ y: number; height: number }>();
  // Gets undefined before the first layout and again while closing, so only an open, measured
  // sheet hands over its edge.
  useSheetBelowMessages(isClosing ? undefined : panelPlace?.y);

  // Presses on a sheet that is already closing are dropped, so the caller isn't told again.
  const dismiss = (tell: (() => void) | undefined) => () => {
    if (!isClosing) {
      tell?.();
      panel.close();
    }
  };

  return (
    <Surface
      isVisible={!isClosing}
      label={panel.title || t('sheet.label')}
      closeLabel={t('snackbar.button.close')}
      onBackButtonPress={dismiss(onBackPress)}
      onBackdropPress={dismiss(onOverlayPress)}
      rise={panelPlace?.height}
    >
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.bottom}>
        <View
          style={[styles.place, { maxHeight: height - (insets?.top ?? 0) - theme.spacing.xl }]}
          onLayout={({ nativeEvent }) => setPanelPlace(nativeEvent.layout)}
        >
          <SheetPanel key={id} {...panel} />
        </View>
      </KeyboardAvoidingView>
    </Surface>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, justifyContent: 'flex-end' },
  place: { flexShrink: 1, overflow: 'hidden', width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
});
