import { HostSlot } from 'packages/utils/HostSlot';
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
  private otp = new HostSlot<Host>();

  setOTPService(host: Host | null): Promise<Host> {
    this.otp.set(host);
    return this.otp.get();
  }

  getOTPService(): Promise<Host> {
    return this.otp.get();
  }

  async show(request: CodeRequest): Promise<unknown> {
    const host = await this.otp.get();
    return host.show(request);
  }
}

export const OTPService = new OTPServiceClass();
