import { useFocusEffect, useNavigation, usePreventRemove } from '@react-navigation/native';
import { closeOnBack } from 'packages/platform/browserHistory';
import { useCallback, useEffect, useEffectEvent } from 'react';

/** What the header, the system and the browser send when the customer goes back. */
const isBack = ({ type }: { type: string }) => type === 'GO_BACK' || type === 'POP';

/**
 * For steps that share one screen, so that it keeps what was entered: back runs `goBack`. Where there is none the screen
 * is left, and `onLeave` called; whatever else closes the screen does neither.
 */
export function useBackWithin(goBack: (() => void) | undefined, onLeave?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(goBack !== undefined, ({ data: { action } }) => {
    if (isBack(action)) goBack?.();
    else navigation.dispatch(action);
  });
  // After the browser has loaded a page anew, the navigator knows no step before it.
  const isWithin = goBack !== undefined;
  const stepBack = useEffectEvent(() => goBack?.());
  useFocusEffect(
    useCallback(() => (isWithin ? closeOnBack((isForward) => isForward || stepBack()) : undefined), [isWithin]),
  );
  useEffect(() => {
    if (goBack || !onLeave) return;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (isBack(action)) onLeave();
    });
  }, [navigation, goBack, onLeave]);
}
