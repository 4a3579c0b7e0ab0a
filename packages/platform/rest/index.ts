import type { ReactNode } from 'react';

/** Draws nothing while it is out of view. On phones the navigator sees to that for every screen. */
export const DrawnInView = ({ children }: { isInView: boolean; children: ReactNode }) => children;
