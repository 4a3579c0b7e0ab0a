import { type ReactNode, Suspense, use } from 'react';

const untilSeen = new Promise<never>(() => {});

const Rest = ({ freeze, children }: { freeze: boolean; children: ReactNode }) => (freeze ? use(untilSeen) : children);

/**
 * What is frozen isn't drawn, yet stays as it was, and goes on listening.
 *
 * On phones it also stands in for `react-freeze`, with which the navigators freeze covered pages. That one throws its promise:
 * React then tries again, and once news reaches two frozen pages shortly after each other, it does so without end.
 */
export const Freeze = (props: { freeze: boolean; children: ReactNode }) => (
  <Suspense>
    <Rest {...props} />
  </Suspense>
);
