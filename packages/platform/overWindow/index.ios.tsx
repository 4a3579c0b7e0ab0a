import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** iOS draws modal screens above the whole app view: only an overlay of the window lies over them. */
export function OverWindow({ children }: { children: ReactNode }) {
  return (
    // A message is no dialog: screen readers stay on the page, and reach all of it.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
