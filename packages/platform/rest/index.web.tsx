import { createContext, type ReactNode, Suspense, use } from 'react';
import type { ViewStyle } from 'react-native';
import type * as onPhones from '.';

const untilSeen = new Promise<never>(() => {});

/** A tab that was pressed shows before it counts as the one in front. */
export const ShowsAlready = createContext(false);

function Rest({ isInView, children }: { isInView: boolean; children: ReactNode }) {
  const showsAlready = use(ShowsAlready);
  return isInView || showsAlready ? children : use(untilSeen);
}

/** What waits isn't drawn, yet stays as it was, and goes on listening. */
export const DrawnInView: typeof onPhones.DrawnInView = (props) => (
  <Suspense>
    <Rest {...props} />
  </Suspense>
);

// Touches are taken away by a class after which the browser styles everything inside anew, and `display: none` has it laid
// out anew as well. What isn't rendered has no touches to lose.
const canKeep = globalThis.CSS?.supports?.('content-visibility', 'hidden') ?? false;
export const outOfView: typeof onPhones.outOfView = canKeep
  ? ({ contentVisibility: 'hidden', zIndex: -1 } as ViewStyle)
  : { display: 'none' };
