import type { AccessibilityActionEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Controls, Turning } from './types';

const actions = [{ name: 'increment' }, { name: 'decrement' }];
const unheard = { accessible: false };

/** A phone snaps by itself, and its screen reader meets one value that goes up and down. */
export function useTurning({ label, options, selectedIndex, itemHeight, ...on }: Turning): Controls {
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => on.onRest(nativeEvent.contentOffset.y);
  return {
    box: {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityLabel: label,
      accessibilityValue: { text: options[selectedIndex] },
      accessibilityActions: actions,
      onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
        on.onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
    },
    list: {
      snapToInterval: itemHeight,
      importantForAccessibility: 'no-hide-descendants',
      onScrollBeginDrag: on.onHold,
      onMomentumScrollEnd: rest,
      // Let go exactly on a row the wheel stands still at once, and iOS reports no end of a movement.
      onScrollEndDrag: (event) => {
        const { contentOffset, velocity } = event.nativeEvent;
        if (!velocity?.y && contentOffset.y % itemHeight === 0) rest(event);
      },
    },
    option: () => unheard,
  };
}
