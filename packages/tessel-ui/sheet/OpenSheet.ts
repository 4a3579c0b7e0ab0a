import type { BottomSheetShowOptions } from './types';

/** One opened sheet. It ends once: its callback runs and everyone who waits for the end goes on. */
export class OpenSheet {
  private static count = 0;
  /** Tells its content from that of the sheet before, which may look the same. */
  readonly id = ++OpenSheet.count;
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
      // They go on after the callback, and also when that fails.
      finish();
      this.options.onCancelCallback?.();
    }
  }
}
