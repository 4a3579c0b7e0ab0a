/** Phones keep the place of a screen reader by themselves. */
export const useFocusReturn = () => {};
