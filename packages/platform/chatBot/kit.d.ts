/** The kit comes without types: this is what the app uses of it. */
declare module 'ymchat-react-native' {
  import type { NativeEventEmitter } from 'react-native';

  export const YMChatEvents: NativeEventEmitter;
  export const YMChat: {
    setBotId(botId: string): void;
    setPayload(payload: Record<string, string | undefined>): void;
    setAuthenticationToken(token: string): void;
    setDeviceToken(token: string): void;
    setVersion(version: number): void;
    setCustomURL(address: string): void;
    startChatbot(): void;
    closeBot(): void;
    /** Answers with true or with what went wrong. */
    unlinkDeviceToken(
      botId: string,
      apiKey: string,
      deviceToken: string,
      onDone: (answer: true | string) => void,
    ): void;
  };
}
