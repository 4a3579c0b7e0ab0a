import { Component } from 'react';
import { Keyboard } from 'react-native';
import { Popup, type PopupProps } from './Popup';
import type { PopupHost, PopupShowOptions } from './types';

type Entry = PopupProps & { id: number };

/** Shows one popup at a time. One that is on its way out still finishes beside its successor, so no `onClose` is lost. */
export class PopupServiceComponent extends Component<object, { popups: Entry[] }> implements PopupHost {
  override state: { popups: Entry[] } = { popups: [] };
  private open: { id: number; cancel: () => Promise<void>; drop: () => void } | undefined;
  private lastId = 0;

  show({ onConfirm, onCancel, onClose, ...look }: PopupShowOptions): Promise<void> {
    Keyboard.dismiss();
    const id = this.open?.id ?? ++this.lastId;
    this.open?.drop();

    return new Promise((resolve, reject) => {
      /** Settles at once and only once: a second tap finds the popup already closing. */
      const close = async (tell: () => void, settle: () => void) => {
        if (this.open !== open) return;
        this.open = undefined;
        this.setState(({ popups }) => ({
          popups: popups.map((popup) => (popup.id === id ? { ...popup, isVisible: false } : popup)),
        }));
        await null;
        try {
          tell();
        } finally {
          settle();
        }
      };
      const cancel = (isCancelButton?: boolean) => close(() => onCancel?.(isCancelButton), reject);
      const open = { id, cancel: () => cancel(), drop: reject };
      this.open = open;

      const entry: Entry = {
        ...look,
        id,
        isVisible: true,
        onConfirm: () => close(() => onConfirm?.(), resolve),
        onCancel: cancel,
        onClose: () => {
          this.setState(({ popups }) => ({ popups: popups.filter((popup) => popup.id !== id) }));
          onClose?.();
        },
      };
      this.setState(({ popups }) => ({ popups: [...popups.filter((popup) => popup.id !== id), entry] }));
    });
  }

  override componentDidUpdate(_props: object, { popups: last }: { popups: Entry[] }) {
    for (const { id, isVisible, onClose } of this.state.popups) {
      // Closed before it was ever drawn: no animation will tell its end.
      if (!isVisible && !last.some((popup) => popup.id === id)) onClose?.();
    }
  }

  /** Nobody can answer any more: who waits for the answer must not wait for ever. */
  override componentWillUnmount() {
    this.open?.drop();
  }

  hide(): Promise<void> | undefined {
    return this.open?.cancel();
  }

  override render() {
    return this.state.popups.map(({ id, ...popup }) => <Popup key={id} {...popup} />);
  }
}
