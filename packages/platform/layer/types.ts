import type { ReactNode } from 'react';

export interface LayerProps {
  children: ReactNode;
  /** The back key, Escape or a screen reader's escape gesture: it reaches the topmost layer only. */
  onRequestClose?: () => void;
  /** On its way out it takes no press and no key any more: what has closed it would run twice. */
  isClosing?: boolean;
  /** What a screen reader calls this surface. */
  label?: string;
}
