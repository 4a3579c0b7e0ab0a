/** On phones long lists draw their next rows while somebody scrolls. */
export const drawRowsWhileScrolling = (): void => {};
