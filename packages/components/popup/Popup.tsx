import { Box } from 'packages/tessel-ui';
import { memo, useContext, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalV2 } from '../modal/ModalV2';
import { PopupCard } from './PopupCard';
import type { PopupShowOptions } from './types';

export type PopupProps = PopupShowOptions & { isVisible?: boolean };

/** A card in the middle of the dimmed screen. Its owner decides when it is visible. */
export const Popup = memo(function Popup({ isVisible = false, swipeDirection = 'down', onClose, ...card }: PopupProps) {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const [isScrollable, setScrollable] = useState(false);
  const { title, onCancel } = card;
  const dismiss = onCancel && (() => onCancel());
  return (
    <ModalV2
      isVisible={isVisible}
      label={typeof title === 'string' ? title : undefined}
      // A long text scrolls where a short one could be swiped away.
      swipeDirection={isScrollable ? null : swipeDirection}
      onBackButtonPress={dismiss}
      onBackdropPress={dismiss}
      onSwipeComplete={dismiss}
      onModalHide={onClose}
    >
      <Box
        flex={1}
        justifyContent="center"
        pointerEvents="box-none"
        style={{ paddingTop: top + 8, paddingBottom: bottom + 8 }}
      >
        <Box alignSelf="center" width="100%" maxWidth={480} flexShrink={1} pointerEvents="box-none">
          <PopupCard {...card} onScrollable={setScrollable} />
        </Box>
      </Box>
    </ModalV2>
  );
});
