import type { PopupLoadingHost } from './types';

/**
 * Covers the screen while money or identity is on its way. The customer cannot close it: whoever shows it hides it again
 * on every path, failures included.
 */
export class PopupLoadingServiceClass {
  private host: PopupLoadingHost | undefined;

  setPopup(host: PopupLoadingHost): Promise<PopupLoadingHost> {
    this.host = host;
    return this.getPopup();
  }

  async getPopup(): Promise<PopupLoadingHost> {
    if (!this.host) throw new Error('Popup is not set');
    return this.host;
  }

  async show(): Promise<void> {
    await (await this.getPopup()).show();
  }

  async hide(): Promise<void> {
    await (await this.getPopup()).hide();
  }
}

export const PopupLoadingService = new PopupLoadingServiceClass();
