/*
 * Takes each touch as it starts and won't yield it.
 */
import type * as onPhones from './ownTouches';

export const ownTouches: typeof onPhones.ownTouches = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};
