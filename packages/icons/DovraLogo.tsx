/*
 * Draws a wordmark of five letters on a canvas of 80 by 16, a size that callers may replace. Four
 * letters share one solid path; the V in the middle is a child path, because it has a gradient of
 * its own that the caller's color does not change.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Icon, type IconProps } from './Icon';

export function DovraLogo(props: IconProps) {
  // Ties the V to the gradient of its own logo when several stand on one page.
  const id = useId();
  return (
    <Icon
      width={80}
      height={16}
      viewBox="0 0 80 16"
      {...props}
      solid="M5.5 2H1.25A1.25 1.25 0 0 0 0 3.25v9.5A1.25 1.25 0 0 0 1.25 14H5.5a6 6 0 0 0 0-12zm-3 2.5v7h3a3.5 3.5 0 0 0 0-7zM16.75 8a6 6 0 0 0 12 0 6 6 0 0 0-12 0zm2.5 0a3.5 3.5 0 0 1 7 0 3.5 3.5 0 0 1-7 0zM49.75 12.75a1.25 1.25 0 0 0 2.5 0V10.5H54.7l2.88 3.1a1.25 1.25 0 0 0 1.84-1.7L57.6 9.94A4.25 4.25 0 0 0 55.5 2H51a1.25 1.25 0 0 0-1.25 1.25zM52.25 8H55.5a1.75 1.75 0 0 0 0-3.5H52.25zM69.39 2.67l-5 9.5a1.25 1.25 0 0 0 2.22 1.16l1.14-2.18h5.5l1.14 2.18a1.25 1.25 0 0 0 2.22-1.16l-5-9.5a1.25 1.25 0 0 0-2.22 0zm2.54 5.98L70.5 5.93 69.07 8.65z"
    >
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#0A68F4" />
          <Stop offset="1" stopColor="#3DFFB9" />
        </LinearGradient>
      </Defs>
      <Path
        d="M38.25 9.95 34.62 2.69a1.25 1.25 0 0 0-2.24 1.12l4.75 9.5a1.25 1.25 0 0 0 2.24 0l4.75-9.5a1.25 1.25 0 0 0-2.24-1.12z"
        fill={`url(#${id})`}
      />
    </Icon>
  );
}
