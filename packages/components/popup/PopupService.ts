import { HostSlot } from 'packages/utils/HostSlot';
import type { PopupHost, PopupShowOptions } from './types';

type NativeShow = (options: PopupShowOptions) => unknown;
type NativeHide = () => unknown;

/** The one alert popup of the app, opened from anywhere. Calls made before its host is mounted wait for it. */
export class PopupServiceClass {
  private slot = new HostSlot<PopupHost>();
  private native: { show: NativeShow; hide: NativeHide } | undefined;

  setPopup(host: PopupHost | null): Promise<PopupHost> {
    this.slot.set(host);
    return this.getPopup();
  }

  getPopup(): Promise<PopupHost> {
    return this.slot.get();
  }

  /** Resolves when the customer confirms; rejects without a reason when the popup is cancelled or replaced. */
  show(options: PopupShowOptions): Promise<void> {
    const answer = this.getPopup().then((host) => host.show(options));
    // A cancel is a normal answer: callers that use only the callbacks must not raise an unhandled rejection.
    answer.catch(() => {});
    return answer;
  }

  hide(): Promise<void> {
    return this.getPopup().then((host) => host.hide());
  }

  registerActionNative(show: NativeShow, hide: NativeHide): void {
    this.native = { show, hide };
  }

  showNative(options: PopupShowOptions): unknown {
    return this.nativeActions().show(options);
  }

  hideNative(): unknown {
    return this.nativeActions().hide();
  }

  private nativeActions() {
    if (!this.native) throw new Error('Native actions not registered. Call registerActionNative first.');
    return this.native;
  }
}

export const PopupService = new PopupServiceClass();

const actions = {
  show: (options: PopupShowOptions) => PopupService.show(options),
  hide: () => PopupService.hide(),
  showNative: (options: PopupShowOptions) => PopupService.showNative(options),
  hideNative: () => PopupService.hideNative(),
};

export const usePopup = () => actions;
