import { customerMemory } from 'packages/storage';

/**
 * The PIN between its two entries. It is handed on in memory: a parameter would stand in the browser's address and
 * history.
 */
const newPin = customerMemory<string | undefined>(() => undefined);

export const setNewPin = (pin: string | undefined) => {
  newPin.current = pin;
};
export const getNewPin = () => newPin.current;

/** Whoever has a PIN chooses another only after typing the old one. That counts until they leave. */
const isOldPinShown = customerMemory(() => false);

export const setOldPinShown = (isShown: boolean) => {
  isOldPinShown.current = isShown;
};
export const wasOldPinShown = () => isOldPinShown.current;
