import { type ReactNode, Suspense, use } from 'react';
import type * as onPhones from '.';

const untilSeen = new Promise<never>(() => {});

function Rest({ isInView, children }: { isInView: boolean; children: ReactNode }) {
  return isInView ? children : use(untilSeen);
}

/** What waits isn't drawn, yet stays as it was, and goes on listening. */
export const DrawnInView: typeof onPhones.DrawnInView = (props) => (
  <Suspense>
    <Rest {...props} />
  </Suspense>
);
