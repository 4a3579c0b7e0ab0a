import type { LongListProps } from 'packages/platform/longLists';
import type { ComponentType, ReactElement } from 'react';
import { Platform } from 'react-native';
import { StyledFlatList } from './themedLists';

type Sectioned = { key?: string; data: readonly unknown[] };
type ItemOf<Section extends Sectioned> = Section['data'][number];

type Props<Section extends Sectioned> = Omit<
  LongListProps<ItemOf<Section>>,
  'data' | 'renderItem' | 'ItemSeparatorComponent' | 'stickyHeaderIndices' | 'ref'
> & {
  sections: readonly Section[];
  renderItem: (row: { item: ItemOf<Section>; index: number; section: Section }) => ReactElement | null;
  renderSectionHeader?: (head: { section: Section }) => ReactElement | null;
  renderSectionFooter?: (foot: { section: Section }) => ReactElement | null;
  /** Between the rows of a section. */
  ItemSeparatorComponent?: ComponentType;
  /** Whether heads stay at the top while their rows go by; on iOS they do unless told otherwise. */
  stickySectionHeadersEnabled?: boolean;
};

type Entry = { key: string; isHead?: boolean; draw: () => ReactElement | null };

const keyOf = ({ key }: Entry) => key;
const drawEntry = ({ item }: { item: Entry }) => item.draw();

/** Rows below heads, as one flat list: the platform's own searches all sections for each row. */
export function SectionList<Section extends Sectioned>({
  sections,
  keyExtractor,
  renderItem,
  renderSectionHeader,
  renderSectionFooter,
  ItemSeparatorComponent: Separator,
  stickySectionHeadersEnabled = Platform.OS === 'ios',
  ...list
}: Props<Section>) {
  const entries = sections.flatMap((section, place): Entry[] => {
    const own = section.key ?? place;
    const rows = section.data.map((item, index) => ({
      key: `${own}:${keyExtractor?.(item, index) ?? index}`,
      draw: () => (
        <>
          {renderItem({ item, index, section })}
          {Separator && index < section.data.length - 1 && <Separator />}
        </>
      ),
    }));
    return [
      ...(renderSectionHeader
        ? [{ key: `${own}:head`, isHead: true, draw: () => renderSectionHeader({ section }) }]
        : []),
      ...rows,
      ...(renderSectionFooter ? [{ key: `${own}:foot`, draw: () => renderSectionFooter({ section }) }] : []),
    ];
  });
  // The head of the whole list counts as its first child.
  const before = list.ListHeaderComponent ? 1 : 0;
  const heads = entries.flatMap(({ isHead }, index) => (isHead ? index + before : []));
  return (
    <StyledFlatList
      {...list}
      data={entries}
      keyExtractor={keyOf}
      renderItem={drawEntry}
      {...(stickySectionHeadersEnabled && { stickyHeaderIndices: heads })}
    />
  );
}
