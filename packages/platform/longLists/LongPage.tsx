import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type ScrollViewProps, View } from 'react-native';
import { KeyboardAwareScrollView } from '../keyboard';

type LongPageProps = Omit<ScrollViewProps, 'children' | 'horizontal'> & {
  /** How far a field stays above the keyboard while it is typed in. */
  bottomOffset?: number;
  children: ReactNode;
  ref?: Ref<LongPageHandle>;
};
export type LongPageHandle = { scrollToTop: () => void };

const none: never[] = [];

/**
 * A page that scrolls as one, with long lists in it: they draw what can be seen of them. It keeps the field that is typed in
 * above the keyboard.
 */
export function LongPage({ bottomOffset, children, ref, ...props }: LongPageProps) {
  const list = useRef<FlatList>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  return (
    // Only inside of another list does a list know what can be seen of it.
    <FlatList
      ref={list}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="always"
      {...props}
      data={none}
      renderItem={() => null}
      ListHeaderComponent={<View>{children}</View>}
      renderScrollComponent={(scroll) => <KeyboardAwareScrollView {...scroll} bottomOffset={bottomOffset} />}
    />
  );
}
