import { HostSlot } from 'packages/utils/HostSlot';
import type { BottomSheetHost, BottomSheetShowOptions } from './types';

const host = new HostSlot<BottomSheetHost>();

/** The one panel that rises over the current screen, from any code. */
export const BottomSheetService = {
  /** Fulfilled when the sheet has gone, whatever closed it. */
  show: ({ onCancelCallback, ...options }: BottomSheetShowOptions) =>
    new Promise<void>((resolve) =>
      host.with((sheet) =>
        sheet.show({
          ...options,
          onCancelCallback: () => {
            resolve();
            onCancelCallback?.();
          },
        }),
      ),
    ),
  hide: () => host.with((sheet) => void sheet.handleCancel()),
  setBottomSheet: (sheet: BottomSheetHost | null) => host.set(sheet),
  getBottomSheet: () => host.get(),
};
