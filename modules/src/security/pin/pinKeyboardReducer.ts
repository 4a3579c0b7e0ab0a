/**
 * Computes the next state of a PIN pad from the last one and an action, without side effects. It
 * checks neither PIN_LENGTH nor isKeyboardDisabled before it appends a digit, so whoever
 * dispatches has to.
 */
export const PIN_LENGTH = 6;

export type PinKeyboardState = {
  pin: string;
  error: string | null;
  isKeyboardDisabled: boolean;
  isSuccess: boolean;
};

export const initialPinKeyboardState: PinKeyboardState = {
  pin: '',
  error: null,
  isKeyboardDisabled: false,
  isSuccess: false,
};

type PinKeyboardAction =
  | { type: 'INPUT_PIN_DIGIT'; nextDigit: string }
  | { type: 'ERROR'; message: string }
  | { type: 'DELETE_PIN_DIGIT' | 'DISABLE_KEYBOARD' | 'RESET_ERROR' | 'SUCCESS' | 'CLEAR' };

export function pinKeyboardReducer(state: PinKeyboardState, action: PinKeyboardAction): PinKeyboardState {
  switch (action.type) {
    case 'INPUT_PIN_DIGIT':
      return { ...state, pin: state.pin + action.nextDigit };
    case 'DELETE_PIN_DIGIT':
      // On an empty PIN this gives an empty string again.
      return { ...state, pin: state.pin.slice(0, -1) };
    case 'DISABLE_KEYBOARD':
      return { ...state, isKeyboardDisabled: true };
    case 'RESET_ERROR':
      return { ...state, error: null };
    case 'ERROR':
      // The next try starts from nothing, with the pad usable again: '123456' becomes ''. The
      // message stays until RESET_ERROR, CLEAR or another ERROR.
      return { ...state, error: action.message, isKeyboardDisabled: false, pin: '' };
    case 'SUCCESS':
      return { ...state, isSuccess: true };
    default:
      // CLEAR ends up here.
      return initialPinKeyboardState;
  }
}
