import type { ComponentType, ReactNode } from 'react';

export interface SheetControls {
  /** Closes this sheet and no other, however late it is called. */
  close: () => void;
}

export interface BottomSheetShowOptions {
  renderContent: (controls: SheetControls) => ReactNode;
  /** Stays above the content while that scrolls. */
  Header?: ComponentType<SheetControls>;
  title?: string;
  /** How tall the sheet opens, as a share of the screen such as "90%". Without it the content decides and scrolls when it
   * has to; a virtualised list needs the given height. */
  snapPoints?: readonly string[];
  backgroundColor?: string;
  /** Runs once when the sheet has closed, whatever closed it. */
  onCancelCallback?: () => void;
  onOverlayPress?: () => void;
  onBackPress?: () => void;
}

export interface BottomSheetQuestion<Answer> extends Omit<BottomSheetShowOptions, 'renderContent'> {
  renderContent: (controls: SheetControls & { answer: (answer: Answer) => void }) => ReactNode;
  /** Aborted once nobody waits for the answer any more. */
  signal?: AbortSignal;
}

export interface BottomSheetHost {
  readonly state: { isVisible: boolean };
  show: (options: BottomSheetShowOptions) => void;
  /** Closes the open sheet; fulfilled when it is gone and its callback has run. */
  handleCancel: () => Promise<void>;
}
