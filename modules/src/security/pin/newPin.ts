/**
 * The PIN between its two entries. It is handed on in memory: a parameter would stand in the browser's address and
 * history.
 */
let newPin: string | undefined;

export const setNewPin = (pin: string | undefined) => {
  newPin = pin;
};
export const getNewPin = () => newPin;
