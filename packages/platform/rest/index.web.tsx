import { type ReactNode, Suspense, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type * as onPhones from '.';

const untilSeen = new Promise<never>(() => {});

function Rest({ isInView, children }: { isInView: boolean; children: ReactNode }) {
  return isInView ? children : use(untilSeen);
}

/** What waits isn't drawn, yet stays as it was, and goes on listening. */
export const DrawnInView: typeof onPhones.DrawnInView = (props) => (
  <Suspense>
    <Rest {...props} />
  </Suspense>
);

// A navigator hides with `display: none`: whoever comes back waits until the browser has laid out the whole page anew. This
// way it keeps the page as it was, out of sight and reach of fingers, keys and screen readers all the same.
const canKeep = globalThis.CSS?.supports?.('content-visibility', 'hidden') ?? false;

export const isTabsWork: typeof onPhones.isTabsWork = !canKeep;

export const TabInView: typeof onPhones.TabInView = ({ isInView, children }) => (
  <View style={[styles.tab, canKeep && !isInView && styles.kept]}>{children}</View>
);

const styles = StyleSheet.create({
  // The navigator takes touches away from the tab around it: what inherits that would be styled anew as well.
  tab: { flex: 1, pointerEvents: 'auto' },
  kept: { contentVisibility: 'hidden' } as ViewStyle,
});
