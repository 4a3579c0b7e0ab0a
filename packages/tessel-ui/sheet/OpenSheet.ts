import type { BottomSheetShowOptions } from './types';

/** One opened sheet. It ends once: its callback runs and everyone who waits for the end goes on. */
export class OpenSheet {
  isClosing = false;
  readonly ended: Promise<void>;
  private finish: (() => void) | undefined;

  constructor(readonly options: BottomSheetShowOptions) {
    this.ended = new Promise((resolve) => {
      this.finish = resolve;
    });
  }

  end() {
    const { finish } = this;
    if (finish) {
      this.finish = undefined;
      this.isClosing = true;
      this.options.onCancelCallback?.();
      finish();
    }
  }
}
