/*
 * Four filled pieces that together form a play triangle; they share one colour, so the narrow gaps
 * alone tell them apart.
 */
import { Icon, type IconProps } from './Icon';

export function PlayStore(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M5.32 3.47 13 11.15l2.63-2.63L6.92 3.59a1.88 1.88 0 0 0-1.6-.12zm-.92.77L12.15 12 4.4 19.76a1.87 1.87 0 0 1-.27-.98V5.22a1.87 1.87 0 0 1 .27-.98zm.92 16.29a1.87 1.87 0 0 0 1.6-.11l8.71-4.94L13 12.85zm11.4-5.66 2.18-1.24a1.87 1.87 0 0 0 0-3.26L16.72 9.13 13.85 12z"
    />
  );
}
