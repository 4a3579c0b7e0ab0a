import type { ReactNode } from 'react';

type Props = { isInView: boolean; children: ReactNode };

/** Draws nothing while it is out of view. On phones the navigator sees to that for every screen. */
export const DrawnInView = ({ children }: Props) => children;

/** Whether the navigator itself takes tabs out of view. */
export const isTabsWork: boolean = true;
/** Hides a tab where the navigator doesn't. */
export const TabInView = ({ children }: Props) => children;
