import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Takes Android's back key over from the navigator, as long as the calling screen is the one in view. Where `goBack` says
 * false, the navigator has it all the same.
 */
export function useBackKey(goBack: () => unknown): void {
  const onPress = useEffectEvent(goBack);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => onPress() !== false);
      return () => subscription.remove();
    }, []),
  );
}
