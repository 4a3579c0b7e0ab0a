/*
 * Wraps a screen so that useViewEvent runs beside it with arguments fixed when wrapping, and hands
 * its props on.
 */
import type { ComponentType } from 'react';
import { useViewEvent } from './useViewEvent';

/** A screen that reports its page view. */
export function withViewEvent<Props extends object>(
  Screen: ComponentType<Props>,
  ...view: Parameters<typeof useViewEvent>
): ComponentType<Props> {
  return function ScreenWithViewEvent(props: Props) {
    useViewEvent(...view);
    return <Screen {...props} />;
  };
}
