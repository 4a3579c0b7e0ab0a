/**
 * The PIN between its two entries. It is handed on in memory: a parameter would stand in the browser's address and
 * history.
 */
let newPin: string | undefined;

export const setNewPin = (pin: string | undefined) => {
  newPin = pin;
};
export const getNewPin = () => newPin;

/** Whoever has a PIN chooses another only after typing the old one. That counts until they leave. */
let isOldPinShown = false;

export const setOldPinShown = (isShown: boolean) => {
  isOldPinShown = isShown;
};
export const wasOldPinShown = () => isOldPinShown;
