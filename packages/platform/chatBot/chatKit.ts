import { outsideKit } from '../outsideKit';
import type { ChatKit } from './types';

/** From this version on the service knows what the payload means. */
const VERSION = 2;

const kit = outsideKit('The support chat', () => import('ymchat-react-native'));

/** On Android the kit adds each payload to the last one: what the next does not tell has to be emptied. */
const told = new Set<string>();

let isOpen = false;

export const chatKit: ChatKit = {
  hasOwnWindow: true,
  async open({ botId, payload, deviceToken, endpoint }, { onClosed, onEvent }) {
    await kit.ask(({ YMChat, YMChatEvents }) => {
      for (const event of ['YMBotCloseEvent', 'YMChatEvent']) YMChatEvents.removeAllListeners(event);
      YMChatEvents.addListener('YMBotCloseEvent', () => {
        isOpen = false;
        onClosed();
      });
      YMChatEvents.addListener('YMChatEvent', onEvent);
      YMChat.setBotId(botId);
      YMChat.setPayload({ ...Object.fromEntries([...told].map((name) => [name, ''])), ...payload });
      for (const name of Object.keys(payload)) told.add(name);
      if (deviceToken) {
        YMChat.setAuthenticationToken(deviceToken);
        YMChat.setDeviceToken(deviceToken);
      }
      YMChat.setVersion(VERSION);
      if (endpoint) YMChat.setCustomURL(endpoint);
      YMChat.startChatbot();
      isOpen = true;
    });
    return undefined;
  },
  close() {
    // Whoever never opened the chat need not load it to leave.
    if (isOpen) kit.tell(({ YMChat }) => YMChat.closeBot());
    isOpen = false;
  },
  forgetDevice: (botId, apiKey, deviceToken) =>
    kit.ask(({ YMChat }) => new Promise((resolve) => YMChat.unlinkDeviceToken(botId, apiKey, deviceToken, resolve))),
};
