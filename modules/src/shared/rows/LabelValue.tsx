import { Copy } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface LabelValueProps {
  label: ReactNode;
  /** Amounts come as texts: a number counts as nothing. */
  value?: ReactNode;
  labelWidth?: number;
  valueWidth?: number;
  /** A raw colour for both texts. */
  labelColor?: string;
  isLabelBold?: boolean;
  isLabelColorMuted?: boolean;
  isValueBold?: boolean;
  /** Shows both ends of the value, and copies all of it on a tap. */
  isAbleToCopyValue?: boolean;
  /** What is copied for a value. */
  copyValue?: (value: string) => string;
  containerCss?: StyleProp<ViewStyle>;
}

const isEmpty = (value: ReactNode) =>
  !value || typeof value === 'number' || (typeof value === 'object' && Object.keys(value).length === 0);

/** A figure, perhaps with its sign or unit: it shrinks on one line, because a broken amount is misread. */
const isFigure = (text: string) => /\d/.test(text) && text.split(' ').length <= 2;

const family = (isBold: boolean) => (isBold ? 'Inter-SemiBold' : 'Inter-Regular');

/** A row of a detail or confirmation page: what it is on the left, how much or which on the right. */
export function LabelValue({
  label,
  value,
  labelWidth = 1,
  valueWidth = 1,
  labelColor,
  isLabelBold = false,
  isLabelColorMuted = false,
  isValueBold = false,
  isAbleToCopyValue = false,
  copyValue = (text) => text,
  containerCss,
}: LabelValueProps) {
  const { colors } = useTheme();
  const { save } = useClipboard();
  const color = labelColor ?? colors.inkPrimary;

  const text = (content: string) => (
    <Text
      variant="label14"
      fontFamily={family(isValueBold)}
      textAlign="right"
      style={{ color }}
      {...(isFigure(content) && { numberOfLines: 1, adjustsFontSizeToFit: true })}
    >
      {content}
    </Text>
  );
  const side = { flex: valueWidth, ml: 's' } as const;

  return (
    <Box flexDirection="row" justifyContent="space-between" my="xs" style={containerCss}>
      <Box flex={labelWidth} mr="s">
        {typeof label === 'string' ? (
          <Text
            variant="label14"
            fontFamily={family(isLabelBold)}
            style={{ color: isLabelColorMuted ? colors.inkPrimary : color }}
          >
            {label}
          </Text>
        ) : (
          label
        )}
      </Box>
      {isEmpty(value) ? null : isAbleToCopyValue && typeof value === 'string' ? (
        <TouchableOpacity {...side} hitSlop={12} onPress={() => void save(copyValue(value))}>
          <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xs">
            <Box flex={1}>{text(truncateAddress(value))}</Box>
            <Copy width={18} height={18} color={color} aria-hidden />
          </Box>
        </TouchableOpacity>
      ) : (
        <Box {...side}>{typeof value === 'string' ? text(value) : value}</Box>
      )}
    </Box>
  );
}
