/*
 * Checks that both network clients tell a request that ran out of time from one that broke off, by
 * the message of their error. React Native's real XMLHttpRequest runs on a networking module that
 * does nothing, and a subclass ends each request as soon as it is sent.
 */
import { instance as retail } from 'packages/network/client';
import { instance as outside } from 'packages/network/outsideClient';

type Request = XMLHttpRequest & {
  __didCreateRequest(id: number): void;
  __didCompleteResponse(id: number, error: string, isTimeOut?: boolean): void;
};

jest.mock('react-native/Libraries/Network/RCTNetworking', () => ({
  __esModule: true,
  default: { addListener: () => ({ remove() {} }), sendRequest: () => {}, abortRequest() {} },
}));

test.each([
  ['timeout', 'timeout'],
  ['Connection reset', 'Network Error'],
])('a request that Android ends with "%s" fails with "%s"', async (told, message) => {
  // biome-ignore lint/suspicious/noReactNativeDeepImports: what phones send requests with has no other door
  const { default: ByPhone } = require('react-native/Libraries/Network/XMLHttpRequest');
  class Ending extends (ByPhone as new () => Request) {
    override send(body?: string) {
      super.send(body);
      // The request takes its id here, and an ending under another id would be ignored.
      this.__didCreateRequest(1);
      // isTimeOut is left out, so the text alone has to tell a time-out from other errors.
      this.__didCompleteResponse(1, told);
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: Ending });
  for (const client of [retail, outside]) await expect(client.get('https://dovra.example')).rejects.toThrow(message);
});
