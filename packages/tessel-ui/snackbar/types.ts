export type SnackbarType = 'dark' | 'success' | 'danger';

export interface SnackbarShowOptions {
  description: string;
  type?: SnackbarType;
  actionText?: string;
  showActionText?: boolean;
  /** Runs when the action is pressed; the action always dismisses the bar too. */
  onActionClick?: () => void;
  /** Milliseconds. */
  duration?: number;
  position?: 'top' | 'bottom';
  /** Points between the bar and its edge of the screen. */
  offset?: number;
  /** For an error that has nothing to do with the page in view: others end when another page covers theirs. */
  isForAnyPage?: boolean;
  /** Asks for a place above modal screens, where every bar lies by now. */
  withPortal?: boolean;
}

export interface SnackbarHost {
  show: (options: SnackbarShowOptions) => void;
  close: () => void;
  /** Another page covers the one in view. What was wrong there is said no longer; what is being said just now stays. */
  coverPage: () => void;
}
