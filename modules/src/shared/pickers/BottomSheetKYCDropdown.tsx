/*
 * Lists the choices of a picker inside a bottom sheet and works out how tall that sheet should be.
 * A press hands the item to `onSelect` and then closes the sheet. `dropdownHeight` estimates from
 * the number of rows, without measuring, so its constants have to follow the layout of the list
 * when that changes.
 */
import { ScreenContainer, TouchableList } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Text } from 'packages/tessel-ui';
import type { ScaledSize } from 'react-native';
import { type Item, nameOf } from './items';

type Props<Choice> = {
  /**
   * Missing data is treated as an empty list, which shows the "No data" text.
   */
  data?: Choice[];
  onSelect: (item: Choice) => void;
  closeSheet: () => void;
  placeholder?: string;
};

/** The choices of a picker in a bottom sheet. */
export function BottomSheetKYCDropdown<Choice extends Item>({
  data = [],
  onSelect,
  closeSheet,
  placeholder = '',
}: Props<Choice>) {
  return (
    <ScreenContainer bg="transparent" safeAreaTop={false}>
      {placeholder ? (
        <Text
          accessibilityRole="header"
          fontFamily="NeueHaasDisplay-Mediu"
          variant="h3"
          textAlign="center"
          mt="l"
          mb="s"
        >
          {placeholder}
        </Text>
      ) : null}
      <StyledFlatList
        data={data}
        keyExtractor={(_item, index) => String(index)}
        renderItem={({ item }) => (
          <TouchableList
            p="m"
            borderBottomWidth={1}
            borderColor="outline"
            onPress={() => {
              onSelect(item);
              closeSheet();
            }}
          >
            <Text variant="label14">{nameOf(item)}</Text>
          </TouchableList>
        )}
        ListEmptyComponent={
          <Text variant="label14" textAlign="center" mt="m" mx="m" testID="no-dropdown-data">
            No data
          </Text>
        }
      />
    </ScreenContainer>
  );
}

const HEADER = 120;
/**
 * The part of a row that keeps its size; `LINE` is the part that grows with the system's font
 * scale.
 */
const ROW = 33;
const LINE = 20;

/** How much of the screen the choices need: a long list scrolls, a short one leaves no empty sheet. */
export function dropdownHeight(rows: number, { height, fontScale }: ScaledSize): string {
  // No rows count as one, which leaves room for the "No data" text. Five rows at font scale 1 need
  // 120 + 5 * 53 = 385, or about 48% of a screen 800 high. Twenty rows would need 147.5% and are
  // held at 90%.
  const needed = HEADER + Math.max(rows, 1) * (ROW + LINE * fontScale);
  return `${Math.min(90, (100 * needed) / height)}%`;
}
