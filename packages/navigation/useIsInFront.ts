import { useNavigation } from '@react-navigation/native';
import { startTransition, useEffect, useState } from 'react';

/**
 * As `useIsFocused`, for whatever costs time: it is told once the page has changed, and never holds the change up.
 */
export function useIsInFront(): boolean {
  const navigation = useNavigation();
  const [isInFront, setIsInFront] = useState(navigation.isFocused);
  useEffect(() => {
    const follow = () => startTransition(() => setIsInFront(navigation.isFocused()));
    follow();
    const stops = [navigation.addListener('focus', follow), navigation.addListener('blur', follow)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return isInFront;
}
