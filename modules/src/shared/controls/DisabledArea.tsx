import { Box } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';

type Props = BoxProps & {
  disabled?: boolean;
  /** False for content that stays readable while it can't be pressed. */
  dimmed?: boolean;
};

const outOfReach = { pointerEvents: 'none', inert: true, 'aria-hidden': true } as const;

/** Keeps what is inside from fingers, keys and screen readers while it is switched off. */
export const DisabledArea = ({ disabled = false, dimmed = true, ...props }: Props) => (
  <Box {...props} {...(disabled && outOfReach)} opacity={disabled && dimmed ? 0.6 : 1} />
);
