import { HostSlot } from 'packages/utils/HostSlot';
import type { BottomSheetHost, BottomSheetQuestion, BottomSheetShowOptions } from './types';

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
  /** Fulfilled when the sheet has gone: with the answer, or with nothing when it was closed without one. */
  async ask<Answer>({ renderContent, signal, ...options }: BottomSheetQuestion<Answer>): Promise<Answer | undefined> {
    let given: Answer | undefined;
    let takeBack = () => {};
    const end = () => takeBack();
    signal?.addEventListener('abort', end);
    await BottomSheetService.show({
      ...options,
      renderContent({ close }) {
        takeBack = close;
        const answer = (chosen: Answer) => {
          given = chosen;
          close();
        };
        return renderContent({ close, answer });
      },
    });
    signal?.removeEventListener('abort', end);
    return given;
  },
  hide: () => host.with((sheet) => void sheet.handleCancel()),
  setBottomSheet: (sheet: BottomSheetHost | null) => host.set(sheet),
  getBottomSheet: () => host.get(),
};
