import { LongList, type LongListProps } from 'packages/platform/longLists';
import { useTheme } from 'packages/tessel-ui';
import { type BoxStyleProps, splitStyleProps } from 'packages/tessel-ui/styleProps';
import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

// Without an inset iOS now and then draws the indicator in the middle of the screen.
const defaults = { overScrollMode: 'never', scrollIndicatorInsets: { right: 1 } } as const;
/** A scroll view that takes spacing and colours as tokens. */
export function StyledScrollView({
  style,
  ...props
}: BoxStyleProps & ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  return <ScrollView {...defaults} {...rest} style={[own, style]} />;
}

export function StyledFlatList<Item>(props: LongListProps<Item>) {
  return <LongList {...defaults} {...props} />;
}
