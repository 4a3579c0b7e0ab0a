import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes Android's back key over from the navigator, as long as the calling screen is the one in view. */
export function useBackKey(goBack: () => void): void {
  const onPress = useEffectEvent(goBack);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );
}
