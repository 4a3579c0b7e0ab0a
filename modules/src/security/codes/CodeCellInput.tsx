import { isAxiosError } from 'axios';
import { useTranslation } from 'packages/i18n';
import { explain, isCodeRefused } from 'packages/network';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Button, Text } from 'packages/tessel-ui';
import { steadyNow } from 'packages/utils/steadyNow';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { CodeCells, type CodeField } from './CodeCells';
import { digitsOf } from './formats';

const PASTE_PAUSE_MS = 2000;

export type CodeInput = {
  /** Empties the field for a new code. */
  restart: () => void;
};

type Props = {
  totalDigits?: number;
  /** The entry; whoever shows the field keeps it. */
  value?: string;
  onChange?: (text: string) => void;
  /** Decides on a complete entry. When it throws, the customer reads why, and that a code is wrong only if it was refused. */
  validatePin?: (code: string) => unknown;
  /** The right entry, where nothing else decides. */
  pin?: string;
  onDone?: (code: string) => unknown;
  onError?: () => void;
  errorText?: string;
  autoFocus?: boolean;
  secureTextEntry?: boolean;
  withPaste?: boolean;
  ref?: Ref<CodeInput>;
};

/** Takes a code digit by digit, or whole from a message or the clipboard, and checks it as soon as it is complete. */
export function CodeCellInput({
  totalDigits = 6,
  value = '',
  onChange,
  validatePin,
  pin,
  onDone,
  onError,
  errorText = 'PIN not match',
  autoFocus = true,
  secureTextEntry = true,
  withPaste = false,
  ref,
}: Props) {
  const { t } = useTranslation();
  const [error, setError] = useState('');
  const cells = useRef<CodeField>(null);
  const isChecking = useRef(false);
  const pastedAt = useRef(Number.NEGATIVE_INFINITY);
  const restart = useCallback(() => {
    setError('');
    cells.current?.focus();
  }, []);
  useImperativeHandle(ref, () => ({ restart }), [restart]);

  /** Carries out a complete entry. Gives what went wrong, or nothing. */
  const settle = async (code: string): Promise<string | undefined> => {
    try {
      const isRight = await (validatePin ? validatePin(code) : pin === undefined || code === pin);
      if (!isRight) return errorText;
    } catch (failure) {
      // A broken connection or a balance that is too low says nothing of the code.
      const isAboutCode = !isAxiosError(failure) || isCodeRefused(failure);
      return (isAboutCode ? undefined : explain(failure)) ?? errorText;
    }
    setError('');
    Keyboard.dismiss();
    try {
      await onDone?.(code);
    } catch (failure) {
      return explain(failure) ?? errorText;
    }
  };

  const check = async (code: string) => {
    isChecking.current = true;
    const problem = await settle(code);
    isChecking.current = false;
    if (problem === undefined) return;
    const shaken = cells.current?.shake();
    cells.current?.focus();
    await shaken;
    setError(problem);
    onError?.();
  };

  const change = (entry: string) => {
    const text = digitsOf(entry);
    // A second check beside the first could carry out the same order twice.
    if (isChecking.current) return;
    if (text) setError('');
    onChange?.(text);
    if (text.length !== totalDigits) return;
    onChange?.('');
    void check(text);
  };

  const paste = async () => {
    if (steadyNow() - pastedAt.current < PASTE_PAUSE_MS) return;
    pastedAt.current = steadyNow();
    await pasteText(change);
  };

  return (
    <Box>
      <CodeCells
        ref={cells}
        cellCount={totalDigits}
        value={value}
        onChangeText={change}
        autoFocus={autoFocus}
        secureTextEntry={secureTextEntry}
      />
      <Box minHeight={50} px="m">
        {error ? (
          <Text variant="label14" color="alertDanger" textAlign="center" mt="m" role="alert">
            {error}
          </Text>
        ) : null}
      </Box>
      {withPaste ? (
        <Button
          variant="secondary"
          containerProps={{ alignSelf: 'center', minWidth: 120 }}
          onPress={() => void paste()}
          testID="btn-paste"
        >
          {t('general.button.paste')}
        </Button>
      ) : null}
    </Box>
  );
}
