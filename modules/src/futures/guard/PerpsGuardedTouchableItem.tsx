import { TouchableOpacity } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';
import { usePerpsGuardCallback } from './usePerpsGuardCallback';

type Props = Omit<ComponentProps<typeof TouchableOpacity>, 'onPress'> &
  Parameters<typeof usePerpsGuardCallback>[1] & { onPress?: () => void };

/** Does what it says for those who may trade futures. */
export const PerpsGuardedTouchableItem = ({ onPress, isForOwn, ...props }: Props) => (
  <TouchableOpacity {...props} onPress={usePerpsGuardCallback(onPress, { isForOwn })} />
);
