import { type Ref, useEffect, useImperativeHandle, useReducer, useRef } from 'react';
import { Keyboard } from 'react-native';
import { duration } from '../motion';
import { BottomSheet } from './BottomSheet';
import { OpenSheet } from './OpenSheet';
import type { BottomSheetHost } from './types';

/** Shows at most one sheet; a new one takes the place of the last. */
export function BottomSheetServiceComponent({ ref }: { ref?: Ref<BottomSheetHost> }) {
  // Callers ask for the sheet's state between two renders: it lives beside React and tells it to draw.
  const current = useRef<OpenSheet>(undefined);
  const [, draw] = useReducer((count: number) => count + 1, 0);

  const close = (sheet: OpenSheet) => {
    if (!sheet.isClosing) {
      sheet.isClosing = true;
      draw();
      setTimeout(() => {
        if (current.current === sheet) {
          current.current = undefined;
          draw();
        }
        sheet.end();
      }, duration.exit);
    }
    return sheet.ended;
  };

  useImperativeHandle(ref, () => ({
    get state() {
      return { isVisible: current.current !== undefined && !current.current.isClosing };
    },
    show: (options) => {
      Keyboard.dismiss();
      const last = current.current;
      current.current = new OpenSheet(options);
      draw();
      last?.end();
    },
    handleCancel: async () => current.current && close(current.current),
  }));

  useEffect(() => () => current.current?.end(), []);

  const sheet = current.current;
  return sheet ? (
    <BottomSheet {...sheet.options} id={sheet.id} isClosing={sheet.isClosing} close={() => void close(sheet)} />
  ) : null;
}
