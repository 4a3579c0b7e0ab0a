export type ProPopupOptions = {
  text?: string;
  iconType?: 'check' | 'warning';
  /** How long it stays, in milliseconds; with 0 until it is pressed. */
  duration?: number;
  /** Lies above popups and sheets as well. */
  withPortal?: boolean;
};

type ProPopupHost = {
  show: (options: ProPopupOptions) => void;
  /** Lets it fade away. */
  closePopup: () => void;
  closeComponent: () => void;
};

let host: ProPopupHost | null = null;

/** Short answers of the Pro area in the middle of the screen, from any code. */
export const ProPopupService = {
  setProPopup: (popup: ProPopupHost | null) => {
    host = popup;
  },
  /** They belong to the moment: without a place to appear in they are dropped. */
  show: (options: ProPopupOptions) => host?.show(options) ?? null,
  /** Closes the popup early, once what it says is no longer true. */
  close: () => host?.closePopup(),
};
