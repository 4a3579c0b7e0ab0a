/*
 * Renders options as radio rows in one of two looks, card or list. It keeps no state: the chosen
 * row follows from selectedValue on each render, and a press hands the whole option to onChange,
 * so the mark moves only when the owner passes a new value.
 */
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';
import { TouchableList } from './lists';

export interface RadioOption<Value = unknown> {
  title: string;
  /**
   * Compared with ===, so an object counts as chosen only if it is the very same reference as the
   * selected value.
   */
  value: Value;
  /**
   * Doubles as the React key, so it has to be unique within one list.
   */
  testID: string;
}

interface ItemProps<Value> {
  item: RadioOption<Value>;
  isSelected: boolean;
  /**
   * Runs for a press on the chosen row as well; the owner then gets the same option again.
   */
  onSelect: (item: RadioOption<Value>) => void;
}

/**
 * Spread onto the touchable in both looks, so a screen reader hears a radio and its state in
 * either.
 */
const choice = (isSelected: boolean) =>
  ({ accessibilityRole: 'radio', accessibilityState: { checked: isSelected } }) as const;

export const RadioOptionItemCard = <Value,>({ item, isSelected, onSelect }: ItemProps<Value>) => (
  <TouchableHighlight
    testID={item.testID}
    {...choice(isSelected)}
    bg={isSelected ? 'productSubdued' : 'canvasPrimary'}
    borderColor={isSelected ? 'productPrimary' : 'outline'}
    borderRadius="s"
    borderWidth={0.5}
    my="xxxs"
    onPress={() => onSelect(item)}
  >
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" py="l" gap="s">
      <Text variant="label16" fontFamily="Inter-SemiBold" flexShrink={1}>
        {item.title}
      </Text>
      <RadioMark chosen={isSelected} />
    </Box>
  </TouchableHighlight>
);

export const RadioOptionItemList = <Value,>({ item, isSelected, onSelect }: ItemProps<Value>) => (
  <TouchableList testID={item.testID} {...choice(isSelected)} m="xxxs" onPress={() => onSelect(item)}>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" py="s" gap="s">
      <Text variant="label14" flexShrink={1}>
        {item.title}
      </Text>
      <RadioMark chosen={isSelected} />
    </Box>
  </TouchableList>
);

interface RadioOptionsListProps<Value> {
  options: readonly RadioOption<Value>[];
  /**
   * Left out, it marks no row, unless an option's own value is undefined.
   */
  selectedValue?: Value;
  onChange: (option: RadioOption<Value>) => void;
  variant?: 'card' | 'list';
}

/** One choice out of a few; whoever owns the form holds it. */
export function RadioOptionsList<Value>({
  options,
  selectedValue,
  onChange,
  variant = 'card',
}: RadioOptionsListProps<Value>) {
  const Item = variant === 'list' ? RadioOptionItemList : RadioOptionItemCard;
  // A bare array without a wrapper: the parent lays the rows out, and no options means nothing is
  // drawn. With values 'a', 'b', 'c' and 'b' selected, the second row alone is checked; two
  // options of equal value would both be.
  return options.map((option) => (
    <Item key={option.testID} item={option} isSelected={option.value === selectedValue} onSelect={onChange} />
  ));
}
