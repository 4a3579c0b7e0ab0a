import { BottomSheetService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Shows a question in a sheet. Fulfilled with the answer at once; a sheet that is closed in another way has said no. */
export const askInSheet = (draw: (answer: (isYes: boolean) => void) => ReactNode): Promise<boolean> =>
  new Promise((resolve) => {
    void BottomSheetService.show({
      renderContent: ({ close }) =>
        draw((isYes) => {
          close();
          resolve(isYes);
        }),
      onCancelCallback: () => resolve(false),
    });
  });
