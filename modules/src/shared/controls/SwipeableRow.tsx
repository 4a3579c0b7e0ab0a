/*
 * Wraps its children in a row that swipes aside at its right end and uncovers one button with the
 * label. The row is moved through a ref, so the press handler and the timed showing both steer it
 * without a new render.
 */
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { type ReactNode, useEffect, useRef } from 'react';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

const WIDTH = 75;
const SHOWN_AFTER_MS = 3000;
const SHOWN_FOR_MS = 600;

type Props = {
  label: string;
  /** Opens and closes once by itself. */
  isShown?: boolean;
  /**
   * Gets the function that closes the row; a press alone does not call it, so the caller picks the
   * moment.
   */
  onPress: (close: () => void) => void;
  children: ReactNode;
};

/** A row with something dangerous behind its right end. */
export function SwipeableRow({ label, isShown = false, onPress, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  useEffect(() => {
    if (!isShown) return;
    const opening = setTimeout(() => row.current?.openRight(), SHOWN_AFTER_MS);
    // Both timers start together: the row opens at 3000 ms and closes at 3600.
    const closing = setTimeout(() => row.current?.close(), SHOWN_AFTER_MS + SHOWN_FOR_MS);
    // Without this, a row that has lost `isShown` would still open.
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
    };
  }, [isShown]);
  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      renderRightActions={() => (
        <TouchableOpacity
          width={WIDTH}
          bg="dangerPrimary"
          alignItems="center"
          justifyContent="center"
          onPress={() => onPress(() => row.current?.close())}
        >
          <Text variant="label14" color="staticLight">
            {label}
          </Text>
        </TouchableOpacity>
      )}
    >
      <Box bg="canvasPrimary">{children}</Box>
    </Swipeable>
  );
}
