/*
 * Lays out a radio group as rows divided by lines, with the selection held by the parent. Each row
 * draws its top line and the last one also its bottom line, so two options give three lines and
 * none is doubled.
 */
import { RadioButton, Text } from 'packages/tessel-ui';

/**
 * The value serves as the React key too, so it must be unique within the group.
 */
type Option<Value extends string> = { title: string; value: Value; testID: string };
type Props<Value extends string> = {
  options: Option<Value>[];
  selectedValue: Value;
  onChange: (value: Value) => void;
};

/** One choice in rows, like a ledger. */
export const IdentityRadioButtonGroup = <Value extends string>({ options, selectedValue, onChange }: Props<Value>) => (
  <RadioButton.Group value={selectedValue} onValueChange={onChange}>
    {options.map(({ title, value, testID }, index) => (
      <RadioButton.Item
        key={value}
        value={value}
        px="none"
        minHeight={64}
        borderTopWidth={1}
        borderBottomWidth={index === options.length - 1 ? 1 : 0}
        borderColor="outline"
        testID={testID}
      >
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {title}
        </Text>
      </RadioButton.Item>
    ))}
  </RadioButton.Group>
);
