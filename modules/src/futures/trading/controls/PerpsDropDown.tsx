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
  /** The width of the open list. */
  containerWidth?: number;
  direction?: 'up' | 'down';
  testID?: string;
};

/** Long codes take more. */
const WIDTH = 69;

/** A compact choice at the right end of a field. */
export const PerpsDropDown = memo(function PerpsDropDown<Value extends string>({
  options,
  customLabels,
  containerWidth,
  direction,
  ...props
}: Props<Value>) {
  return (
    <Dropdown
      {...props}
      isBare
      minWidth={WIDTH}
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
