import { HostSlot } from 'packages/utils/HostSlot';
import type { SnackbarHost, SnackbarShowOptions } from './types';

const host = new HostSlot<SnackbarHost>();

/** Short messages over the current screen, from any code. */
export const SnackbarService = {
  show: (options: SnackbarShowOptions) => host.with((bar) => bar.show(options)),
  setSnackbar: (bar: SnackbarHost | null) => host.set(bar),
  getSnackbar: () => host.get(),
};
