/*
 * Draws the options as a row of pills that scrolls sideways and doesn't grow in height. It keeps
 * no choice of its own: the parent holds the selected key and learns of a press through onSelect.
 */
import { Pills } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';

type Props = { options: { key: string; label: string }[]; selected: string; onSelect: (key: string) => void };

/** Leaves only what belongs to one area of the app. */
export const ProductPills = ({ options, selected, onSelect }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ flexGrow: 0 }}
    contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 12, gap: 8 }}
  >
    {options.map(({ key, label }) => (
      <Pills key={key} selected={key === selected} onPress={() => onSelect(key)}>
        {label}
      </Pills>
    ))}
  </ScrollView>
);
