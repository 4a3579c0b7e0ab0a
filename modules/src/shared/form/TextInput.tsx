/*
 * Draws a form field with a label that floats, an underline or a full frame, and below it a line
 * for an error or help. The caller keeps the text: typing goes through `transliterate` to
 * `onChange` and comes back as `value`. `useFieldFocus` joins real focus with filling from
 * outside, and its answer, together with the value, decides whether `FloatingLabel` is raised.
 * `useFieldSize` gives the row its height and the margin above it, so that a raised label has room
 * at large text sizes too.
 */
import { useTranslation } from 'packages/i18n';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { duration } from 'packages/tessel-ui/motion';
import { type ComponentRef, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import {
  type TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { getReadibilityColor } from '../cards/getReadibilityColor';
import { FilledEyeIcon, FilledEyeOffIcon } from './eyeIcons';
import { transliterate } from './transliterate';

/**
 * Drops the native `onChange`, `onFocus`, `onBlur` and `ref`: the first three come back with
 * simpler arguments, the last as `inputRef`.
 */
export type TextInputProps = Omit<NativeTextInputProps, 'onChange' | 'onFocus' | 'onBlur' | 'ref'> & {
  value?: string;
  /** Takes the typed text in plain Latin letters, or the pasted text as it is. */
  onChange?: (text: string) => void;
  /**
   * Gets the native event, beside the text that goes to `onChange`.
   */
  onChangeCallback?: NativeTextInputProps['onChange'];
  /**
   * Is also called when the value is filled in from outside, without any touch.
   */
  onFocus?: () => void;
  onBlur?: () => void;
  label?: string;
  /** Labels the field that has no `label`. */
  name?: string;
  /**
   * When false, the label is not drawn and the placeholder shows instead; the label still names
   * the field for screen readers.
   */
  floating?: boolean;
  /**
   * Has the same effect on the drawn label as `floating` set to false, and wins over it.
   */
  noLabel?: boolean;
  /**
   * Hides `helperText`, but not `customHelperText`, which has a line of its own below.
   */
  error?: string;
  helperText?: string;
  customHelperText?: ReactNode;
  /** Keeps a line free for messages, so that the form does not jump. */
  isShowErrorMessage?: boolean;
  errorLabelTestProps?: { accessibilityLabel?: string; testID?: string };
  /**
   * Dims the field, stops touches on it and keeps an error from colouring it, though the message
   * still shows. `editable` among the other props comes later and would win over it.
   */
  disabled?: boolean;
  fullBorder?: boolean;
  viewSecureTextButtonTestID?: string;
  /**
   * Adds a button that hands the pasted text to `onChange`, replacing the whole value rather than
   * inserting at the cursor.
   */
  enableClipboard?: boolean;
  clipboardText?: string;
  /** A control at the end of the field's row. */
  right?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputRef?: Ref<ComponentRef<typeof NativeTextInput>>;
};

/**
 * Beyond this font scale the field stops growing.
 */
const LARGEST_TEXT = 2;

/** The height of the field's row, and the room above it that the raised label takes. Both grow with the text. */
export function useFieldSize() {
  const { theme } = useTheme();
  const { fontScale } = useWindowDimensions();
  // With a line height of 16 and a scale of 1 this is 16, which leaves 4 of room above a row of
  // 43. A scale of 3 counts as 2: 32, 20 and 67.
  const label = theme.textVariants.label12.lineHeight * Math.min(fontScale, LARGEST_TEXT);
  return { labelRoom: label - 12, height: 19 + 1.5 * label };
}

/**
 * Raises the first letter of each word and leaves the rest alone: "nomor KTP" becomes "Nomor KTP".
 * Only a to z are matched, so a word that starts with an accented letter stays as it is.
 */
const capitalised = (label: string) => label.replace(/(^|\s)[a-z]/g, (start) => start.toUpperCase());

/** The text field of forms. Its label lies in the empty field and rises above what is typed. */
export function TextInput({
  value = '',
  onChange,
  onChangeCallback,
  onFocus,
  onBlur,
  name,
  label = name,
  floating = true,
  noLabel = false,
  placeholder,
  error,
  helperText,
  customHelperText,
  isShowErrorMessage = true,
  errorLabelTestProps,
  disabled = false,
  fullBorder = false,
  secureTextEntry,
  viewSecureTextButtonTestID,
  enableClipboard,
  clipboardText = 'Tempel',
  right,
  containerStyle,
  inputRef,
  style,
  ...props
}: TextInputProps) {
  const { colors, theme } = useTheme();
  const { t } = useTranslation();
  // The input gets these wrapped handlers, not the caller's own, so that the label and the caller
  // hear of the same focus.
  const { isFocus, focus, blur } = useFieldFocus(value, onFocus, onBlur);
  // Changes only whether the text is masked. Correction stays off and the context menu hidden
  // while the password can be read, because those follow `secureTextEntry` itself.
  const [forceShowPassword, setForceShowPassword] = useState(false);

  const color = error && !disabled ? colors.alertDanger : getReadibilityColor(colors.canvasPrimary, { colors });
  // While this holds, the native placeholder is kept empty, or it would lie under the resting
  // label.
  const hasFloatingLabel = floating && !noLabel;
  const { height, labelRoom } = useFieldSize();

  return (
    <Box mb="xs" mt={labelRoom} opacity={disabled ? 0.3 : 1} pointerEvents={disabled ? 'none' : 'auto'}>
      <Box
        flexDirection="row"
        alignItems="center"
        style={[fullBorder ? styles.bordered : styles.underlined, { borderColor: color }, containerStyle]}
      >
        <Box flex={1} mr={secureTextEntry ? 32 : undefined}>
          <BareInput
            accessibilityLabel={label ?? placeholder}
            autoCapitalize="none"
            // Keyboards would learn a password that is shown, or correct it.
            autoCorrect={secureTextEntry ? false : undefined}
            contextMenuHidden={secureTextEntry}
            placeholder={hasFloatingLabel ? '' : placeholder}
            placeholderTextColor={color}
            secureTextEntry={secureTextEntry && !forceShowPassword}
            onChangeText={(text) => onChange?.(transliterate(text))}
            editable={!disabled}
            {...props}
            ref={inputRef}
            value={value}
            onChange={onChangeCallback}
            onFocus={focus}
            onBlur={blur}
            style={[
              fullBorder ? styles.inBorder : styles.overLine,
              { color, fontSize: theme.textVariants.label14.fontSize, minHeight: height },
              style,
            ]}
          />
          {hasFloatingLabel && label ? (
            <FloatingLabel color={color} isRaised={isFocus || value !== ''} isOnBorder={fullBorder}>
              {capitalised(label)}
            </FloatingLabel>
          ) : null}
        </Box>
        {secureTextEntry && (
          <TouchableOpacity
            position="absolute"
            top={0}
            bottom={0}
            right={fullBorder ? 12 : 0}
            justifyContent="center"
            hitSlop={{ left: 10, right: 10 }}
            testID={viewSecureTextButtonTestID}
            accessibilityLabel={t(forceShowPassword ? 'form.secure_text.hide.label' : 'form.secure_text.show.label')}
            onPress={() => setForceShowPassword(!forceShowPassword)}
          >
            {forceShowPassword ? <FilledEyeOffIcon width={24} height={24} /> : <FilledEyeIcon width={24} height={24} />}
          </TouchableOpacity>
        )}
        {enableClipboard && (
          <TouchableOpacity
            pl="s"
            alignSelf="stretch"
            alignItems="center"
            justifyContent="center"
            hitSlop={8}
            testID="btn-paste"
            onPress={() => void pasteText((text) => onChange?.(text))}
          >
            <Text color="productPrimary" fontWeight="bold" variant="label14">
              {clipboardText}
            </Text>
          </TouchableOpacity>
        )}
        {right}
      </Box>
      {isShowErrorMessage && (
        <Box minHeight={16} mt="xxxs">
          {error ? (
            <Text color="alertDanger" variant="label12" role="alert" {...errorLabelTestProps}>
              {error}
            </Text>
          ) : helperText ? (
            <Text variant="label12" opacity={0.9}>
              {helperText}
            </Text>
          ) : null}
        </Box>
      )}
      {customHelperText ? <Box mt="xxxs">{customHelperText}</Box> : null}
    </Box>
  );
}

/**
 * A field that is filled from outside counts as focused. One that is emptied from outside does not count as left: a form
 * that starts anew would at once ask for what is missing.
 */
function useFieldFocus(value: string, onFocus?: () => void, onBlur?: () => void) {
  const [isFocus, setIsFocus] = useState(false);
  // Starts from the first value, so a field that is already filled when it appears does not count
  // as focused.
  const wasEmpty = useRef(value === '');
  const focus = () => {
    setIsFocus(true);
    onFocus?.();
  };
  // Called only by the input itself; emptying the value from outside never leads here.
  const blur = () => {
    setIsFocus(false);
    onBlur?.();
  };
  // Runs after every render, without a dependency list, and compares the value with the one of the
  // render before.
  useEffect(() => {
    const isEmpty = value === '';
    // Going from "" to "abc" without a focus calls `focus`. When somebody types, `isFocus` is
    // already true, so `onFocus` is not called a second time; from "abc" to "abcd" nothing happens
    // either.
    if (!isFocus && wasEmpty.current && !isEmpty) focus();
    // Must come after the comparison, which needs the earlier state.
    wasEmpty.current = isEmpty;
  });
  return { isFocus, focus, blur };
}

/**
 * `isOnBorder` gives the raised label the background of the canvas, which covers the piece of
 * frame behind it.
 */
type FloatingLabelProps = { color: string; isRaised: boolean; isOnBorder: boolean; children: string };

/** Rests in the middle of the field, and rises to the middle of its upper edge. */
function FloatingLabel({ color, isRaised, isOnBorder, children }: FloatingLabelProps) {
  const { colors, theme } = useTheme();
  // The text is laid out in the larger style and scaled down when raised, so only transform and
  // opacity have to move. Sizes of 12 and 16 would give a scale of 0.75.
  const { label12, label16 } = theme.textVariants;
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.label,
        isOnBorder && styles.onBorder,
        {
          transform: isRaised
            ? [{ translateY: '-50%' }, { scale: label12.fontSize / label16.fontSize }]
            : [{ translateY: '0%' }, { scale: 1 }],
          opacity: isRaised ? 1 : 0.7,
          transitionProperty: ['transform', 'opacity'],
          transitionDuration: duration.press,
        },
      ]}
    >
      <Text
        variant="label16"
        fontFamily="NeueHaasDisplay-Mediu"
        numberOfLines={1}
        aria-hidden
        px={isOnBorder ? 'xxxs' : undefined}
        style={{ color, backgroundColor: isOnBorder && isRaised ? colors.canvasPrimary : undefined }}
      >
        {children}
      </Text>
    </Animated.View>
  );
}

/**
 * The label's box fills that of the input and centres its text, so moving it up by half its own
 * height puts the text on the upper edge: in a box 40 high, the middle goes from 20 to 0. The
 * origin at the left keeps the start of the text in place while it shrinks.
 */
const styles = StyleSheet.create({
  underlined: { borderBottomWidth: 1 },
  bordered: { borderWidth: 1, borderRadius: 12, paddingHorizontal: 12 },
  overLine: { paddingVertical: 8 },
  inBorder: { paddingVertical: 6 },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
    transformOrigin: 'left center',
  },
  onBorder: { left: -4 },
});
