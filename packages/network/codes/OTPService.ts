import { Component } from 'react';
import { type CodeRequest, openCodeScreen } from './openCodeScreen';

/** The host of the code prompt, mounted once beside the other service hosts. */
export class OTPServiceComponent extends Component {
  show = (request: CodeRequest) => openCodeScreen('OTPScreen', request);

  override render() {
    return null;
  }
}

type Host = Pick<OTPServiceComponent, 'show'>;

/** Asks for a one-time code from anywhere. Calls made before the host is mounted wait for it. */
class OTPServiceClass {
  private otp: Host | null = null;
  private waiting: ((host: Host) => void)[] = [];

  setOTPService(host: Host | null): Promise<Host> {
    this.otp = host;
    if (host) for (const proceed of this.waiting.splice(0)) proceed(host);
    return this.getOTPService();
  }

  getOTPService(): Promise<Host> {
    return this.otp ? Promise.resolve(this.otp) : new Promise((resolve) => this.waiting.push(resolve));
  }

  async show(request: CodeRequest): Promise<unknown> {
    const host = await this.getOTPService();
    return host.show(request);
  }
}

export const OTPService = new OTPServiceClass();
