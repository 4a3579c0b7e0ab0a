import { Activity, createContext, use } from 'react';
import type { ViewStyle } from 'react-native';
import type * as onPhones from '.';
import { Freeze } from './Freeze';

/** A tab that was pressed shows before it counts as the one in front. */
export const ShowsAlready = createContext(false);

export const DrawnInView: typeof onPhones.DrawnInView = ({ isInView, children }) => {
  const showsAlready = use(ShowsAlready);
  return <Freeze freeze={!isInView && !showsAlready}>{children}</Freeze>;
};

export const DrawnAhead: typeof onPhones.DrawnAhead = ({ isInView, children }) => (
  <Activity mode={isInView ? 'visible' : 'hidden'}>{children}</Activity>
);

// Touches are taken away by a class after which the browser styles everything inside anew, and `display: none` has it laid
// out anew as well. What isn't rendered has no touches to lose.
const canKeep = globalThis.CSS?.supports?.('content-visibility', 'hidden') ?? false;
export const outOfView: typeof onPhones.outOfView = canKeep
  ? ({ contentVisibility: 'hidden', zIndex: -1 } as ViewStyle)
  : { display: 'none' };
