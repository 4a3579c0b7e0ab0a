import type { ReactNode } from 'react';

type Props = { isInView: boolean; children: ReactNode };

/** Draws nothing while it is out of view. On phones the navigator sees to that for every screen. */
export const DrawnInView = ({ children }: Props) => children;
