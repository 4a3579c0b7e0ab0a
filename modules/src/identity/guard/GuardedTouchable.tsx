/*
 * Puts the checks of useProAuthGuardCallback between a press and onPress, and passes the remaining
 * props on to the chosen touchable.
 */
import { TouchableHighlight, TouchableOpacity } from 'packages/tessel-ui';
import type { TouchableBaseProps } from 'packages/tessel-ui/touchables/TouchableBase';
import { type ProGuardOptions, useProAuthGuardCallback } from './useProAuthGuardCallback';

type Props = Omit<TouchableBaseProps, 'onPress'> &
  ProGuardOptions & {
    onPress?: () => void;
    isTouchableHighlight?: boolean;
  };

/** Does what it says for customers of Pro alone. */
export function GuardedTouchable({
  onPress,
  preCallback,
  withKYCGuard,
  withSigninGuard,
  isTouchableHighlight = false,
  ...props
}: Props) {
  // An option left out arrives as undefined, so the hook's defaults apply: both guards are on
  // unless a caller passes false.
  const press = useProAuthGuardCallback(onPress, { preCallback, withKYCGuard, withSigninGuard });
  const Touchable = isTouchableHighlight ? TouchableHighlight : TouchableOpacity;
  return <Touchable {...props} onPress={press} />;
}
