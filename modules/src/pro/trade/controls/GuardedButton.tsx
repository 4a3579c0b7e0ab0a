/*
 * Wraps the press handler in useProAuthGuardCallback with the three guard options, and hands the
 * remaining props on to Button.
 */
import { useProAuthGuardCallback } from 'modules/identity/public';
import { Button } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';

type Guards = NonNullable<Parameters<typeof useProAuthGuardCallback>[1]>;
/**
 * The handler is required here and takes no arguments, unlike Button's own.
 */
type Props = Omit<ComponentProps<typeof Button>, 'onPress'> & Guards & { onPress: () => void };

/** Does what it says for customers of Pro alone. */
export function GuardedButton({ onPress, preCallback, withKYCGuard, withSigninGuard, ...props }: Props) {
  return (
    <Button {...props} onPress={useProAuthGuardCallback(onPress, { preCallback, withKYCGuard, withSigninGuard })} />
  );
}
