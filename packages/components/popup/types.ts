import type { createTestProps } from 'packages/utils/testProps';
import type { ReactElement, ReactNode } from 'react';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

/** The looks of a button, as the design system names them. */
export type PopupButtonVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'danger'
  | 'success'
  | 'text-button'
  | 'underlined-button'
  | '3rd-party-button';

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
  type?: PopupButtonVariant;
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
