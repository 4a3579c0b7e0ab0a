import type { ReactNode } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { errorMonitor } from '.';

/** A drawn element as the renderer keeps it; the kit's own wrapper reads touches the same way. */
type Drawn = { memoizedProps?: { testID?: unknown } | null; return?: Drawn | null };

/** Browsers' events name the element themselves; those of phones leave it to what was touched. */
type Touch = { _targetInst?: Drawn; target?: { __internalInstanceHandle?: Drawn } | null };

function nameOf(touched: Drawn | null | undefined): string | undefined {
  for (let element = touched; element; element = element.return) {
    const testID = element.memoizedProps?.testID;
    if (typeof testID === 'string' && testID) return testID;
  }
}

const fill = { flex: 1 } as const;

/**
 * Lets error reports tell what the customer touched before. Elements go by their test ids alone: the kit's wrapper would
 * also send what is written on them, amounts and digits of a PIN included.
 */
export function TouchTrail({ children }: { children: ReactNode }) {
  const record = (event: GestureResponderEvent) => {
    const { _targetInst, target } = event as unknown as Touch;
    const name = nameOf(_targetInst ?? target?.__internalInstanceHandle);
    if (!name) return;
    errorMonitor.addBreadcrumb({ category: 'touch', type: 'user', message: `Touch event within element: ${name}` });
  };
  return (
    <View style={fill} onTouchStart={record}>
      {children}
    </View>
  );
}
