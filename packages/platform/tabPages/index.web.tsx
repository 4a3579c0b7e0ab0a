import { BottomTabBar } from '@react-navigation/bottom-tabs';
import { type ComponentProps, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { outOfView, ShowsAlready } from '../rest/index.web';
import type * as onPhones from '.';

/**
 * The navigator's own view hides pages in ways after which the browser styles and lays them out anew. Here they stay as they
 * were, out of sight and reach of fingers, keys and screen readers all the same. A press shows its page at once: what goes
 * with a step of the navigators comes after its paint.
 */
export const tabPages: typeof onPhones.tabPages = ({ state, descriptors, navigation }) => (
  <Tabs {...({ state, descriptors, navigation } as Omit<Props, 'insets'>)} />
);

type Props = ComponentProps<typeof BottomTabBar>;

function Tabs({ state, descriptors, navigation }: Omit<Props, 'insets'>) {
  const insets = useSafeAreaInsets();
  const [made] = useState(() => new Set<string>());
  const [pressed, setPressed] = useState<string>();
  const early = state.routes.findIndex(({ key }) => key === pressed);
  const index = early < 0 ? state.index : early;
  const open = state.routes[index]!.key;
  made.add(open);

  const ways = useMemo(() => {
    const dispatch: typeof navigation.dispatch = (step) => {
      const { name } = ('payload' in step && (step.payload as { name?: string })) || {};
      const next = navigation.getState().routes.find((route) => route.name === name)?.key;
      if (!next || !made.has(next)) return navigation.dispatch(step);
      setPressed(next);
      afterNextFrame(() => {
        navigation.dispatch(step);
        setPressed((last) => (last === next ? undefined : last));
      });
    };
    return { ...navigation, dispatch };
  }, [navigation, made]);

  return (
    <View style={styles.all}>
      <View style={styles.pages}>
        {state.routes.map(
          ({ key }) =>
            made.has(key) && (
              <View key={key} aria-hidden={key !== open} style={[StyleSheet.absoluteFill, key !== open && outOfView]}>
                <ShowsAlready value={key === pressed}>{descriptors[key]!.render()}</ShowsAlready>
              </View>
            ),
        )}
      </View>
      <BottomTabBar state={{ ...state, index }} descriptors={descriptors} navigation={ways} insets={insets} />
    </View>
  );
}

/** A slow phone needs the time of a frame to bring it to the screen. */
const FRAME_MS = 16;
const afterNextFrame = (task: () => void) => requestAnimationFrame(() => setTimeout(task, FRAME_MS));

const styles = StyleSheet.create({
  all: { flex: 1 },
  pages: { flex: 1, overflow: 'hidden' },
});
