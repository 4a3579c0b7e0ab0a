import type { GestureResponderEvent } from 'react-native';

const DOUBLE_PRESS_MS = 500;
/** Points between two taps of one finger that means the same place. */
const NEAR = 24;

type Press = GestureResponderEvent['nativeEvent'] & {
  /** Only browsers have these. The first tells which click it is of several in quick succession at one place. */
  detail?: number;
  pointerType?: string;
  timeStamp?: number;
};

let last = { control: '', time: 0, pageX: 0, pageY: 0 };

/**
 * Whether a press is the second of a double one, and finds another control in the place of the first, which has opened a
 * page there or closed one. Who presses "Continue" twice has not read what "Confirm" would do.
 */
export function isStray(control: string, event: GestureResponderEvent): boolean {
  // Browsers hand over a key as it is. For a finger, the time when it moved: the press itself may have waited for the page that the first one opened.
  const {
    pageX,
    pageY,
    detail,
    pointerType,
    timestamp,
    timeStamp: time = timestamp,
  } = (event.nativeEvent ?? event) as Press;
  const before = last;
  last = { control, time, pageX, pageY };
  if (control === before.control || time - before.time > DOUBLE_PRESS_MS) return false;
  // Computers count the clicks of a mouse, as quick as its owner wants them; nobody counts the taps of a finger.
  if (detail !== undefined && pointerType !== 'touch') return detail > 1;
  return Math.hypot(pageX - before.pageX, pageY - before.pageY) < NEAR;
}
