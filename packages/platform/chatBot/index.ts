/** The support chat. No version of this app opens one yet, so there is none to close and no device to take off it. */
export const chatBot = {
  close(): void {},
  /** Stops the chat's messages to this device; resolves with the service's answer. */
  unlinkDevice: async (_request: { botId?: string; apiKey?: string; deviceToken: string }): Promise<unknown> =>
    undefined,
};
