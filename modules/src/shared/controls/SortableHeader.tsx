/*
 * Draws a column's header with an icon for its order, and asks for another order when pressed. It
 * sorts nothing itself: `onPress` hands the wanted sorting to the caller, and the header follows
 * once that comes back as `sorting`. Headers of several columns can share one `sorting`, since
 * only the one whose `field` it names is active.
 */
import { useTranslation } from 'packages/i18n';
import { Sort, SortDown, SortUp } from 'packages/icons';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { TouchableBaseProps } from 'packages/tessel-ui/touchables/TouchableBase';

export type Sorting<Field extends string> = { field: Field; isAscending: boolean };

type Props<Field extends string> = Omit<TouchableBaseProps, 'onPress'> & {
  field: Field;
  /** Key of a text. */
  label: string;
  /** What the text leaves open. */
  labelValues?: object;
  /** Without it the list is as it came. */
  sorting?: Sorting<Field>;
  /**
   * Gets the sorting wanted next: an inactive column asks for `isAscending` false, then false
   * turns to true and true to false.
   */
  onPress: (sorting: Sorting<Field>) => void;
};

/** Sorts by its column: downwards first, then the other way round with each press. */
export function SortableHeader<Field extends string>({
  field,
  label,
  labelValues,
  sorting,
  onPress,
  ...props
}: Props<Field>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // False without a `sorting`. As a `const` it also lets TypeScript know below that `sorting` is
  // there.
  const isActive = sorting?.field === field;
  const Icon = isActive ? (sorting.isAscending ? SortUp : SortDown) : Sort;
  const color = isActive ? 'inkPrimary' : 'inkTertiary';
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      minHeight={28}
      hitSlop={8}
      accessibilityState={{ selected: isActive }}
      onPress={() => onPress({ field, isAscending: isActive && !sorting.isAscending })}
      {...props}
    >
      <Text variant="label12" color={color}>
        {t(label, { ...labelValues })}
      </Text>
      <Icon
        width={14}
        height={14}
        color={colors[color]}
        aria-hidden={!isActive}
        aria-label={isActive ? t(sorting.isAscending ? 'sort.ascending.label' : 'sort.descending.label') : undefined}
      />
    </TouchableOpacity>
  );
}
