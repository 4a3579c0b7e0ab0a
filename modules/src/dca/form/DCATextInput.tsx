/*
 * Draws a bordered input whose colours follow three things: the caller's error flag, whether the
 * field has focus, and whether it has ever had it. The border shows an error at once, while the
 * text and the per cent sign wait for the first visit.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { BareInput, type BareInputProps } from 'packages/tessel-ui/fields/BareInput';
import { useState } from 'react';

type Props = BareInputProps & {
  isError?: boolean;
  /** Puts "%" behind the text. */
  withPercentage?: boolean;
  onBlurInput?: () => void;
};

/** A framed field of the plan. Its text turns red only once the customer has been there. */
export function DCATextInput({ isError = false, withPercentage = false, onBlurInput, style, ...props }: Props) {
  const { colors } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const [isVisited, setVisited] = useState(false);
  const color = isError && isVisited ? 'inkDanger' : 'inkPrimary';
  // Runs for both directions of a focus change. A visit is never taken back, so the error colour
  // stays available after blur. It is set after the spread props, so it replaces an onFocusChange
  // from the caller.
  const changeFocus = (isNow: boolean) => {
    setFocused(isNow);
    if (isNow) setVisited(true);
    else onBlurInput?.();
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      px="s"
      borderWidth={1}
      borderRadius="s"
      borderColor={isError ? 'dangerPrimary' : isFocused ? 'productPrimary' : 'canvasOutline'}
    >
      <BareInput
        {...props}
        onFocusChange={changeFocus}
        style={[{ flex: 1, minHeight: 42, color: colors[color] }, style]}
      />
      {withPercentage && (
        <Text variant="label14" color={color} aria-hidden>
          %
        </Text>
      )}
    </Box>
  );
}
