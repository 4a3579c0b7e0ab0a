/*
 * Collects the digits of a PIN in a reducer and checks the PIN by itself as soon as it is
 * complete. An accepted PIN goes to the caller's onSubmit under a loading popup; a refused one
 * shows its message and shakes the circles. Biometrics take a second path, which reads the stored
 * PIN and enters at submit, past the check. Refs hold the current callbacks and the popup's state,
 * and named timers end the error and success displays.
 */
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { getPin, useBiometricType, useIsBiometricEnabled } from 'packages/auth/credentials';
import { PopupLoadingService } from 'packages/components';
import { AnimatedBox, Box, Text } from 'packages/tessel-ui';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { memo, type Ref, useCallback, useEffect, useImperativeHandle, useReducer, useRef } from 'react';
import { ReduceMotion, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { PinCircles } from './PinCircles';
import { initialPinKeyboardState, PIN_LENGTH, pinKeyboardReducer } from './pinKeyboardReducer';
import { useAuthenticateBiometricModal } from './useAuthenticateBiometricModal';

const SHOW_ERROR_MS = 1000;
const CLEAR_AFTER_MS = 2000;
const ANIMATION_MS = 400;

export type PinForm = { clear: () => void };

type Props = {
  /** What it starts is awaited, and the loading popup goes when it has ended. */
  onSubmit: (pin: string, biometricType?: string) => unknown;
  /** Answers with what is wrong with a PIN, or with nothing. */
  validate?: (pin: string) => string | null | undefined | Promise<string | null | undefined>;
  enableBiometric?: boolean;
  biometricPromptCancelText?: string;
  prefixTestID?: string;
  ref?: Ref<PinForm>;
};

/** The one pad on which every PIN is typed. */
export const PinKeyboardInAppForm = memo(function PinKeyboardInAppForm({
  onSubmit,
  validate,
  enableBiometric = false,
  biometricPromptCancelText,
  prefixTestID = 'pin_',
  ref,
}: Props) {
  const [{ pin, error, isKeyboardDisabled, isSuccess }, dispatch] = useReducer(
    pinKeyboardReducer,
    initialPinKeyboardState,
  );
  // Lets the parent empty the pad early, for example before it navigates away.
  useImperativeHandle(ref, () => ({ clear: () => dispatch({ type: 'CLEAR' }) }), []);

  // Parents pass new functions on each render. Reading them through the ref keeps submit and check
  // stable, so the effects that depend on them do not run again, and a late call still gets the
  // current callback.
  const latest = useRef({ onSubmit, validate });
  latest.current = { onSubmit, validate };
  const isOpen = useIsOpen();
  const later = useTimers();
  const { style, shake, fadeIn } = useDotsMotion();

  // Remembers whether this pad opened the popup, so that it does not hide one opened by somebody
  // else. The flag drops first, which makes a second call do nothing.
  const isLoadingShown = useRef(false);
  const hideLoading = useCallback(() => {
    if (!isLoadingShown.current) return;
    isLoadingShown.current = false;
    void PopupLoadingService.hide().catch(() => {});
  }, []);
  // Covers a pad that goes while its popup is up, as when submit returns early because the screen
  // is no longer open.
  useEffect(() => hideLoading, [hideLoading]);

  const submit = useCallback(
    async (accepted: string, biometricType?: string) => {
      // Who has left meanwhile must not have something confirmed afterwards.
      if (!isOpen.current) return;
      try {
        await latest.current.onSubmit(accepted, biometricType);
      } finally {
        // The biometric path has not opened the popup, so it leaves it alone.
        if (!biometricType) hideLoading();
      }
    },
    [hideLoading, isOpen],
  );

  // The keyboard is disabled before the first await, so no digit can change the PIN while validate
  // is running. Without a validate function the PIN goes straight to submit: no popup, no success
  // display and no timed clearing, so the parent has to call clear.
  const check = useCallback(
    async (typed: string) => {
      dispatch({ type: 'DISABLE_KEYBOARD' });
      if (!latest.current.validate) return submit(typed);
      const message = await latest.current.validate(typed);
      if (message) {
        dispatch({ type: 'ERROR', message });
        shake();
        // The message stays for one second before RESET_ERROR is dispatched.
        later('error', SHOW_ERROR_MS, () => dispatch({ type: 'RESET_ERROR' }));
        return;
      }
      isLoadingShown.current = true;
      void PopupLoadingService.show().catch(() => {});
      dispatch({ type: 'SUCCESS' });
      fadeIn();
      // Not awaited, so the two seconds until the pad is cleared count from the acceptance and not
      // from the end of the request.
      void submit(typed);
      later('clear', CLEAR_AFTER_MS, () => dispatch({ type: 'CLEAR' }));
    },
    [fadeIn, later, shake, submit],
  );

  useEffect(() => {
    // The disabled flag keeps a full PIN from being checked twice. Whatever enables the keyboard
    // again must also shorten the PIN, or the same one would be checked once more.
    if (pin.length >= PIN_LENGTH && !isKeyboardDisabled) void check(pin);
  }, [pin, isKeyboardDisabled, check]);

  const biometric = useBiometricKey(enableBiometric, biometricPromptCancelText, submit);

  return (
    <Box flexGrow={1}>
      <AnimatedBox style={style}>
        <PinCircles
          numberOfCircles={PIN_LENGTH}
          numberOfEnteredCircles={pin.length}
          isError={error !== null}
          isSuccess={isSuccess}
        />
      </AnimatedBox>
      <Box minHeight={24} mt="m" px="m" alignItems="center">
        {error ? (
          <Text variant="label14" color="inkPrimary" textAlign="center" role="alert" testID="lbl-pin-error">
            {error}
          </Text>
        ) : null}
      </Box>
      <Box flex={1} />
      <OnScreenKeyboardV2
        keyboardType="biometric"
        keyboardSize="large"
        prefixTestID={prefixTestID}
        isDisabled={isKeyboardDisabled}
        onPress={(nextDigit) => dispatch({ type: 'INPUT_PIN_DIGIT', nextDigit })}
        onBackpress={() => dispatch({ type: 'DELETE_PIN_DIGIT' })}
        {...biometric}
      />
    </Box>
  );
});

/** Named timers: a new one takes the place of the pending one, and none outlives the pad. */
function useTimers() {
  // The map is created once and never replaced, so the clean-up sees timers that were added after
  // the effect ran.
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const pending = timers.current;
    return () => {
      for (const timer of pending.values()) clearTimeout(timer);
    };
  }, []);
  return useCallback((name: string, ms: number, run: () => unknown) => {
    // Clearing an unknown name or a finished timer does nothing. "error" and "clear" are separate
    // names and do not cancel each other.
    clearTimeout(timers.current.get(name));
    timers.current.set(name, setTimeout(run, ms));
  }, []);
}

function useDotsMotion() {
  const x = useSharedValue(0);
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateX: x.value }] }));
  const shake = useCallback(() => {
    // Five steps of 80 ms make up the 400 ms, and the last one returns the circles to 0. With
    // reduced motion set in the system, the movement is skipped.
    const step = (to: number) => withTiming(to, { duration: ANIMATION_MS / 5, reduceMotion: ReduceMotion.System });
    x.value = withSequence(step(-10), step(10), step(-8), step(8), step(0));
  }, [x]);
  const fadeIn = useCallback(() => {
    // The first timing has no duration, so the circles drop to 0.2 at once and then rise to full
    // opacity.
    opacity.value = withSequence(withTiming(0.2, { duration: 0 }), withTiming(1, { duration: ANIMATION_MS }));
  }, [opacity]);
  return { style, shake, fadeIn };
}

/** The unlock by face or finger, which offers itself once when the pad opens. */
function useBiometricKey(
  isAllowed: boolean,
  cancelText: string | undefined,
  submit: (pin: string, type?: string) => Promise<void>,
) {
  const biometricType = useBiometricType();
  const isSwitchedOn = useIsBiometricEnabled();
  const isBiometricEnabled = isAllowed && isSwitchedOn;
  const authenticate = useAuthenticateBiometricModal(cancelText);

  // A cancelled or failed prompt ends quietly and leaves the pad for typing. The keyboard gets the
  // same function for its biometric key.
  const onBiometricAuth = useCallback(async () => {
    try {
      await authenticate();
    } catch {
      return;
    }
    // The fallback name keeps the type from being empty, since submit tells biometrics from a
    // typed PIN by it.
    submit(getPin() ?? '', biometricType ?? 'fingerprint');
  }, [authenticate, biometricType, submit]);

  const hasOffered = useRef(false);
  useEffect(() => {
    if (!isBiometricEnabled || hasOffered.current) return;
    // Set before the prompt opens, so a changed callback does not offer it twice. If biometrics
    // become enabled only after the first render, the offer is made then.
    hasOffered.current = true;
    void onBiometricAuth();
  }, [isBiometricEnabled, onBiometricAuth]);

  return { biometricType, isBiometricEnabled, onBiometricAuth };
}
