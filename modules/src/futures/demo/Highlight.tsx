import { AnimatedBox, Box } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { ReactNode } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

type FramedProps = BoxProps & { isFramed: boolean };

/** Marks what the present step is about. The frame takes no room, so that nothing moves when it goes. */
export const Framed = ({ isFramed, children, ...props }: FramedProps) => (
  <Box {...props}>
    {children}
    {isFramed && (
      <Box
        position="absolute"
        top={-4}
        bottom={-4}
        left={-4}
        right={-4}
        borderWidth={1}
        borderColor="productPrimary"
        borderRadius="xs"
        shadowVariant="shadowL"
        pointerEvents="none"
      />
    )}
  </Box>
);

const AT_REST = { opacity: 0 };
const LIT = { opacity: 0.25 };

// Two blinks and a pause. Left to the platform: moved from script, it would keep the phone busy.
const blinking = {
  animationName: { '0%': AT_REST, '16.6%': LIT, '33.3%': AT_REST, '50%': LIT, '66.6%': AT_REST, '100%': AT_REST },
  animationDuration: 3000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const EDGE = 8;

/** A light behind the button that comes next. It lies on a panel in the colour of the ink. */
export function BlinkingAnimation({ children }: { children: ReactNode }) {
  const isCalm = useReducedMotion();
  return (
    <Box>
      {!isCalm && (
        <AnimatedBox
          position="absolute"
          top={-EDGE}
          bottom={-EDGE}
          left={-EDGE}
          right={-EDGE}
          borderRadius="s"
          bg="canvasPrimary"
          style={blinking}
          pointerEvents="none"
        />
      )}
      {children}
    </Box>
  );
}
