import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

type Props = { isInView: boolean; children: ReactNode };

/** Draws nothing while it is out of view. On phones the navigator sees to that for every screen. */
export const DrawnInView = ({ children }: Props) => children;

/** Keeps what it is given to as it stands, out of sight and reach. */
export const outOfView: ViewStyle = { opacity: 0, pointerEvents: 'none' };
