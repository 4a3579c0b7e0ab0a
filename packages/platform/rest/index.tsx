import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

type Props = { isInView: boolean; children: ReactNode };

/** Draws nothing while it is out of view. On phones the navigator sees to that for every screen. */
export const DrawnInView = ({ children }: Props) => children;

/**
 * What one press brings into view. A browser draws it beforehand, while the page rests, and keeps it. On phones a hidden list
 * can't measure its rows: there it is drawn with the press.
 */
export const DrawnAhead = ({ isInView, children }: Props) => isInView && children;

/** Keeps what it is given to as it stands, out of sight and reach. */
export const outOfView: ViewStyle = { opacity: 0, pointerEvents: 'none' };
