/** On phones nothing outlives a start. */
export const leaveLostSteps = (): Promise<void> | undefined => undefined;
