import type { PopupHost, PopupShowOptions } from './types';

const POLL_MS = 50;

type NativeShow = (options: PopupShowOptions) => unknown;
type NativeHide = () => unknown;
type Call = { give: (host: PopupHost) => void; timer: ReturnType<typeof setInterval> };

/** The one alert popup of the app, opened from anywhere. Calls made before its host is mounted wait for it. */
export class PopupServiceClass {
  private host: PopupHost | null = null;
  private native: { show: NativeShow; hide: NativeHide } | undefined;
  private calls: Call[] = [];

  setPopup(host: PopupHost | null): Promise<PopupHost> {
    this.host = host;
    return this.getPopup();
  }

  getPopup(): Promise<PopupHost> {
    return new Promise((give) => {
      const call: Call = { give, timer: setInterval(() => this.host && this.serve(this.host, call), POLL_MS) };
      this.calls.push(call);
    });
  }

  /** Timers fire in any order once a host is there: earlier calls go first, so that no `hide` overtakes its `show`. */
  private serve(host: PopupHost, last: Call) {
    for (const { give, timer } of this.calls.splice(0, this.calls.indexOf(last) + 1)) {
      clearInterval(timer);
      give(host);
    }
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
