import { useFieldName } from 'packages/platform/fieldName';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { BareInput, type BareInputProps } from 'packages/tessel-ui/fields/BareInput';
import { memo, type ReactNode, useState } from 'react';

/** Low enough to stand beside the order book, borders included. */
const FIELD_HEIGHT = 40;
export const FIELD_INSIDE = FIELD_HEIGHT - 2;

export type PerpsFormInputProps = BareInputProps & {
  /** Stands above the field. */
  label?: string;
  disabled?: boolean;
  /** Whether a disabled field lies on grey. */
  grayedOut?: boolean;
  /** Draws the text as if nobody had written it. */
  forcePlaceholder?: boolean;
  error?: string;
  showErrorMessage?: boolean;
  /** Stands below the field as long as nothing is wrong with it. */
  helperText?: string;
  /** Changes what was typed before its owner hears of it; an empty text stays one. */
  formatter?: (typed: string) => string;
  LeftDecorator?: ReactNode;
  RightDecorator?: ReactNode;
  containerStyle?: BoxProps['style'];
};

/** The field of the futures order form. */
export const PerpsFormInput = memo(function PerpsFormInput({
  label,
  disabled,
  grayedOut = true,
  forcePlaceholder = false,
  error,
  showErrorMessage = true,
  helperText,
  formatter,
  LeftDecorator,
  RightDecorator,
  containerStyle,
  accessibilityLabel = label,
  onChangeText,
  style,
  ...props
}: PerpsFormInputProps) {
  const { colors } = useTheme();
  const name = useFieldName(accessibilityLabel);
  const [isFocused, setIsFocused] = useState(false);
  const border = !isFocused ? 'canvasOutline' : error ? 'dangerPrimary' : 'productPrimary';
  const note = error ? showErrorMessage && error : helperText;
  return (
    <Box gap="xxxs" style={containerStyle}>
      {label !== undefined && (
        <Text variant="label10" color="inkTertiary" {...name.words}>
          {label}
        </Text>
      )}
      <Box
        flexDirection="row"
        alignItems="center"
        minHeight={FIELD_HEIGHT}
        borderWidth={1}
        borderRadius="xxs"
        bg={disabled && grayedOut ? 'canvasSecondary' : 'canvasPrimary'}
        style={{ borderColor: colors[border] }}
      >
        {LeftDecorator}
        <BareInput
          autoCapitalize="none"
          {...name.field}
          contextMenuHidden={props.secureTextEntry}
          editable={!disabled}
          {...props}
          onFocusChange={setIsFocused}
          onChangeText={(typed) => onChangeText?.(typed && formatter ? formatter(typed) : typed)}
          style={[
            { flex: 1, minHeight: FIELD_INSIDE, paddingLeft: 8, fontSize: 12, fontVariant: ['tabular-nums'] },
            (disabled ?? forcePlaceholder) && { color: colors.inkTertiary },
            style,
          ]}
        />
        {RightDecorator}
      </Box>
      {note ? (
        <Text variant="label10" color={error ? 'inkDanger' : 'inkTertiary'} accessibilityLiveRegion="polite">
          {note}
        </Text>
      ) : null}
    </Box>
  );
});
