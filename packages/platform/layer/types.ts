import type { ReactNode } from 'react';

export interface LayerProps {
  children: ReactNode;
  /** The back key, Escape or a screen reader's escape gesture: it reaches the topmost layer only. */
  onRequestClose?: () => void;
  /** What a screen reader calls this surface. */
  label?: string;
}
