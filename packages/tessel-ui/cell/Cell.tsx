/*
 * Draws one row of a list: an icon box, a title with an optional badge, a description, figures at
 * the right, and a decoration that may be a button. The decoration's variant decides which control
 * appears, on which side, and whether the row itself still counts as a button for a screen reader.
 * Sizes follow the customer's font scale, so the title, the figures and a text button wrap onto
 * lines of their own when the width runs out. Presses of the row come in through the touchable
 * props; those of an inner button come through the decoration.
 */
import { ChevronRight } from 'packages/icons/ChevronRight';
import { Handle } from 'packages/icons/Handle';
import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Text, type TextProps } from '../Text';
import { useTheme } from '../theme/ThemeContext';
import { TouchableHighlight, type TouchableHighlightProps } from '../touchables/TouchableHighlight';
import { EditButton } from './EditButton';

interface CellDecoration {
  variant: 'edit-add' | 'edit-remove' | 'icon-button' | 'text-button';
  /** The action of the add, remove or text button; a chevron takes the press of the row. */
  onPress?: () => void;
  /**
   * Replaces the chevron of the 'icon-button' variant; null or undefined brings the chevron back.
   */
  iconButton?: ReactNode;
  buttonText?: string;
  /** False for a row with a remove button that stays where it is: it has no handle. */
  canMove?: boolean;
}

/**
 * The parts of a row that can carry a test id. 'decoration' names whichever control the variant
 * draws.
 */
type Slot = 'cell' | 'icon' | 'title' | 'description' | 'value' | 'supportingValue' | 'decoration';

export type CellProps = Omit<TouchableHighlightProps, 'children'> & {
  icon?: ReactNode;
  /** Texts take the row's own style; an element is shown as it is. */
  title?: ReactNode;
  titleStyle?: TextProps;
  /**
   * A small badge beside the title. An empty string draws no badge at all.
   */
  label?: string;
  description?: ReactNode;
  descriptionStyle?: TextProps;
  /**
   * Unlike the title and the description, the figures take no style from the caller: a text here
   * is kept to one line and shrinks to fit it.
   */
  value?: ReactNode;
  supportingValue?: ReactNode;
  decoration?: CellDecoration;
  /**
   * Sets only the side of the icon box, 32 or 24. The box is drawn without an icon too, so titles
   * stay in line from row to row.
   */
  variant?: 'cell-32' | 'cell-24';
  testIDProps?: Partial<Record<Slot, string>>;
};

/**
 * Wraps bare text, which React Native accepts only inside a Text, and passes elements, null and
 * undefined through. An empty string gives false, which draws nothing, while the number 0 is not
 * equal to '' and is shown as "0".
 */
const asText = (content: ReactNode, style: TextProps) =>
  typeof content === 'string' || typeof content === 'number'
    ? content !== '' && <Text {...style}>{content}</Text>
    : content;

/** A row of a list. */
export function Cell({
  icon,
  title,
  titleStyle,
  label,
  description,
  descriptionStyle,
  value,
  supportingValue,
  decoration,
  variant = 'cell-32',
  testIDProps = {},
  ...props
}: CellProps) {
  const { colors, theme } = useTheme();
  const size = variant === 'cell-32' ? 32 : 24;
  // In the customer's own size of text.
  const titleSize = theme.textVariants.label14.fontSize * PixelRatio.getFontScale();
  // The width at which the name part starts, before it grows or shrinks. With a label size of 14
  // and a font scale of 1.5, titleSize is 21 and this is 126; figures that do not fit beside that
  // width wrap below. The same titleSize is above 18, so the title may run to three lines.
  const shortName = 6 * titleSize;
  // Kept as a const so that TypeScript knows, wherever it is true, that a decoration exists; the
  // edit button below reads its fields without a check.
  const edits = decoration?.variant === 'edit-add' || decoration?.variant === 'edit-remove';
  const ownControl = edits || decoration?.variant === 'text-button';

  // The caller's props come after the row's defaults, so they can replace the colours, the border
  // and the role. The test id comes last and is taken from testIDProps.
  return (
    <TouchableHighlight
      bg="canvasPrimary"
      borderBottomWidth={1}
      borderColor="outline"
      borderRadius="none"
      // A row that holds a button of its own is none itself, or a screen reader would never reach the inner one.
      accessibilityRole={ownControl ? 'none' : undefined}
      {...props}
      testID={testIDProps.cell}
    >
      <Box
        flexDirection="row"
        flexWrap={decoration?.variant === 'text-button' ? 'wrap' : 'nowrap'}
        alignItems="center"
        columnGap="m"
        minHeight={64}
        px="m"
        py="s"
      >
        {edits && (
          <EditButton
            isRemoving={decoration.variant === 'edit-remove'}
            of={title}
            onPress={decoration.onPress}
            testID={testIDProps.decoration}
          />
        )}
        <Box width={size} height={size} alignItems="center" justifyContent="center" testID={testIDProps.icon}>
          {icon}
        </Box>
        {/* With large text or a narrow screen figures and buttons take a line of their own before anything is cut. */}
        <Box
          flexGrow={1}
          flexShrink={1}
          flexBasis={shortName}
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          columnGap="m"
        >
          <Box flexGrow={1} flexShrink={1} flexBasis={shortName} justifyContent="center">
            <Box flexDirection="row" flexWrap="wrap" alignItems="center">
              {asText(title, {
                fontFamily: 'Inter-SemiBold',
                variant: 'label14',
                // A line of large text holds hardly a word.
                numberOfLines: titleSize > 18 ? 3 : 1,
                flexShrink: 1,
                mr: 'xxxs',
                ...titleStyle,
                testID: testIDProps.title,
              })}
              {label ? (
                <Box bg="canvasSecondary" borderRadius="xxs" px="xs" py={2}>
                  <Text color="inkTertiary" fontFamily="Inter-SemiBold" variant="label12">
                    {label}
                  </Text>
                </Box>
              ) : null}
            </Box>
            {asText(description, {
              color: 'inkTertiary',
              variant: 'label12',
              numberOfLines: 1,
              mt: 2,
              ...descriptionStyle,
              testID: testIDProps.description,
            })}
          </Box>
          <Box alignItems="flex-end" justifyContent="center" maxWidth="100%" style={styles.end}>
            {asText(value, {
              fontFamily: 'Inter-SemiBold',
              variant: 'label14',
              textAlign: 'right',
              maxWidth: '100%',
              numberOfLines: 1,
              adjustsFontSizeToFit: true,
              testID: testIDProps.value,
            })}
            {asText(supportingValue, {
              color: 'inkTertiary',
              variant: 'label12',
              textAlign: 'right',
              maxWidth: '100%',
              numberOfLines: 1,
              adjustsFontSizeToFit: true,
              mt: 2,
              testID: testIDProps.supportingValue,
            })}
          </Box>
        </Box>
        {decoration?.variant === 'icon-button' && (
          <Box p="xxxs" mr={-4} testID={testIDProps.decoration}>
            {decoration.iconButton ?? <ChevronRight width={20} height={20} color={colors.inkTertiary} />}
          </Box>
        )}
        {decoration?.variant === 'text-button' && (
          <TouchableHighlight
            p="xs"
            mr={-8}
            style={styles.end}
            borderRadius="xs"
            hitSlop={4}
            onPress={decoration.onPress}
            testID={testIDProps.decoration}
          >
            <Text color="productPrimary" fontFamily="Inter-SemiBold" variant="label14">
              {decoration.buttonText}
            </Text>
          </TouchableHighlight>
        )}
        {decoration?.variant === 'edit-remove' && decoration.canMove !== false && <Handle color={colors.inkTertiary} />}
      </Box>
    </TouchableHighlight>
  );
}

/**
 * The automatic margin takes up the free space on the left. A block that has wrapped onto a line
 * of its own thus still stands at the right edge.
 */
const styles = StyleSheet.create({ end: { marginLeft: 'auto' } });
