import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A place over everything on the screen that lets touches beside its content through. */
export function OverWindow({ children }: { children: ReactNode }) {
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { zIndex: 1 }]}>
      {children}
    </View>
  );
}
