/*
 * Draws one line of a table of figures, with icon, label and value, that can be pressed anywhere.
 * A press hands the label and the help text to `explain`, which needs no hook and so also serves
 * other components, such as the activity block in `CoinMetrics`.
 */
import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { StyleSheet } from 'react-native';

/** Says what a figure means. */
export const explain = (title: string, description: string) =>
  void PopupService.show({ title, description, confirmText: i18n.t('portfolio.summary.popup.cta'), showCancel: false });

/**
 * `value` is drawn as given, so the caller adds the currency or unit, and the dash for a missing
 * figure.
 */
type Props = { Icon: IconComponent; label: string; value: string; helperText: string };

/** A figure that explains itself when it is pressed. */
export function RowItem({ Icon, label, value, helperText }: Props) {
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      columnGap="xs"
      minHeight={44}
      py="xs"
      borderBottomWidth={1}
      borderColor="outline"
      borderRadius="none"
      onPress={() => explain(label, helperText)}
    >
      <Box width={18} alignItems="center">
        <Icon width={18} height={18} color={colors.productPrimary} aria-hidden />
      </Box>
      <Text color="inkSecondary" flexGrow={1} flexShrink={1}>
        {label}
      </Text>
      <Box flexDirection="row" alignItems="center" gap="xs" maxWidth="100%" style={styles.end}>
        <Text fontFamily="Inter-SemiBold" textAlign="right" flexShrink={1}>
          {value}
        </Text>
        <HelpOutline width={14} height={14} opacity={0.5} aria-hidden />
      </Box>
    </TouchableHighlight>
  );
}

/**
 * The row may wrap. When label and value do not fit side by side, the value takes a line of its
 * own, and this margin still pushes it to the right edge.
 */
const styles = StyleSheet.create({ end: { marginLeft: 'auto' } });
