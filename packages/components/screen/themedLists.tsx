import { useTheme } from 'packages/tessel-ui';
import { type BoxStyleProps, splitStyleProps } from 'packages/tessel-ui/styleProps';
import type { Ref } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

// Without an inset iOS now and then draws the indicator in the middle of the screen.
const defaults = { overScrollMode: 'never', scrollIndicatorInsets: { right: 1 } } as const;
// Screens kept ready, two above and two below the one in sight: with the usual ten, a long list is busier with itself than
// with its rows.
const rows = { ...defaults, windowSize: 5 } as const;

/** A scroll view that takes spacing and colours as tokens. */
export function StyledScrollView({
  style,
  ...props
}: BoxStyleProps & ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  return <ScrollView {...defaults} {...rest} style={[own, style]} />;
}

export function StyledFlatList<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) {
  return <FlatList {...rows} {...props} />;
}
