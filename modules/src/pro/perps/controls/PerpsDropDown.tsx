import { Dropdown, type DropdownOption } from 'modules/pro/trade/public';
import { memo } from 'react';

type Props<Value extends string> = {
  /** What is chosen here, for whoever doesn't see the field around it. */
  label: string;
  value: Value;
  options: DropdownOption<Value>[];
  onChange: (value: Value) => void;
  /** In the open list, where there is more room. */
  customLabels?: Partial<Record<Value, string>>;
  /** Of the open list. */
  containerWidth?: number;
  direction?: 'up' | 'down';
  /** Makes room for long codes. */
  autoSizingLabel?: boolean;
  testID?: string;
};

const WIDTH = 69;
const widthOf = ({ length }: string) => (length > 4 ? length * 14 : length === 4 ? 72 : WIDTH);

/** A compact choice at the right end of a field. */
export const PerpsDropDown = memo(function PerpsDropDown<Value extends string>({
  options,
  customLabels,
  containerWidth,
  direction,
  autoSizingLabel = true,
  ...props
}: Props<Value>) {
  return (
    <Dropdown
      {...props}
      isBare
      width={autoSizingLabel ? widthOf(props.value) : WIDTH}
      listWidth={containerWidth}
      opens={direction}
      options={options.map((option) => ({
        ...option,
        label: customLabels?.[option.value] ?? option.label,
        short: option.label,
      }))}
    />
  );
}) as <Value extends string>(props: Props<Value>) => React.ReactNode;
