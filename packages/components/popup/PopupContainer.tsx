/*
 * Shows PopupContent over a dimmed backdrop as a navigation screen. The buttons and the backdrop
 * go through leave, which plays the exit animation, goes back and then runs the callback; a
 * removal from outside is caught by the beforeRemove listener. A flag shared by both lets only the
 * first of them report an answer.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Box } from 'packages/tessel-ui';
import { memo, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { PopupContent, type PopupContentRef } from './PopupContent';
import type { PopupShowOptions } from './types';

type PopupContainerParams = Omit<PopupShowOptions, 'swipeDirection' | 'onClose'>;

/** The popup as a screen: its options come from the route, and it leaves the stack before its callback runs. */
export const PopupContainer = memo(function PopupContainer() {
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const { onConfirm, onCancel, ...look } = (useRoute().params ?? {}) as PopupContainerParams;
  const content = useRef<PopupContentRef>(null);
  // A ref changes at once, so a second tap before the next render already sees it.
  const isLeaving = useRef(false);

  const leave = (done?: () => void) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    content.current?.hideWithAnimation(() => {
      // Going back fires beforeRemove too; the flag set above makes the listener skip it, so a
      // confirm is not also told as a cancel.
      navigation.goBack();
      done?.();
    });
  };

  // The back key takes the screen away without asking: that is a cancel as well.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (isLeaving.current) return;
        isLeaving.current = true;
        onCancel?.(false);
      }),
    [navigation, onCancel],
  );

  // Without onCancel, a tap on the backdrop still closes the screen and tells nobody.
  return (
    <Box flex={1} alignItems="center" justifyContent="center" accessibilityViewIsModal>
      <Pressable style={StyleSheet.absoluteFill} onPress={() => leave(() => onCancel?.(false))} accessible={false}>
        <Box flex={1} bg="overlay" />
      </Pressable>
      <Box flexShrink={1} style={{ width }} pointerEvents="box-none">
        <PopupContent
          {...look}
          ref={content}
          onConfirm={onConfirm && (() => leave(onConfirm))}
          onCancel={onCancel && (() => leave(() => onCancel(true)))}
        />
      </Box>
    </Box>
  );
});
