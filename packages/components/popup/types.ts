import type { ButtonVariant } from 'packages/tessel-ui/button/getButtonColors';
import type { SwipeDirection } from 'packages/tessel-ui/surface/Surface';
import type { createTestProps } from 'packages/utils/testProps';
import type { ReactElement, ReactNode } from 'react';

export type PopupShowOptions = {
  title?: ReactNode;
  description?: ReactNode;
  image?: ReactElement | null;
  children?: ReactNode;
  /** Default "OK". */
  confirmText?: string;
  /** Default "Cancel". */
  cancelText?: string;
  /** Look of the confirm button; "danger" for what cannot be undone. */
  type?: ButtonVariant;
  showConfirm?: boolean;
  showCancel?: boolean;
  showCancelButtonBorder?: boolean;
  /** Buttons side by side: cancel on the left, confirm on the right. */
  isHorizontal?: boolean;
  confirmButtonTestProps?: ReturnType<typeof createTestProps>;
  /** Where the card can be swiped away to; null keeps it in place. */
  swipeDirection?: SwipeDirection | null;
  onConfirm?: () => void;
  /** The flag is true only when the cancel button was pressed. */
  onCancel?: (isCancelButton?: boolean) => void;
  /** Runs when the popup has gone from the screen, whatever closed it. */
  onClose?: () => void;
};

export type PopupHost = {
  show(options: PopupShowOptions): Promise<void>;
  hide(): Promise<void> | undefined;
};

export type PopupLoadingHost = {
  show(): Promise<void>;
  hide(): Promise<void>;
};
