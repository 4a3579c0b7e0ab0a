import type { RefObject } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewProps, ViewStyle } from 'react-native';

/** How a row looks at a distance from the middle, in whole rows. */
export type RowEffects = Record<'opacity' | 'scale' | 'tilt', (distance: number) => number>;
/** The same as lists, for the thread that draws. */
export type Curve = Record<'distance' | 'opacity' | 'scale' | 'tilt' | 'shift', number[]>;

export type Turning = {
  list: RefObject<ScrollViewInstance | null>;
  label: string;
  options: string[];
  selectedIndex: number;
  itemHeight: number;
  /** A finger takes the wheel. */
  onHold: () => void;
  /** The wheel stands still at that offset. */
  onRest: (offset: number) => void;
  onStep: (rows: number) => void;
};

/** What makes the parts of a wheel turn and speak. Values of an option are plain, so that it draws only when they change. */
export type Controls = {
  box?: ViewProps;
  list: ScrollViewProps;
  option: (index: number) => OptionProps;
};
export type OptionProps = Pick<ViewProps, 'accessible' | 'aria-selected' | 'id' | 'role'> & {
  snap?: StyleProp<ViewStyle>;
};
