/*
 * Lays out pills in a row that scrolls sideways, with an optional label above and an optional
 * button for more filters beside it. It keeps no selection of its own: a press reports the id, and
 * the pill lights up once the parent passes that id back.
 */
import { useTranslation } from 'packages/i18n';
import { Filter } from 'packages/icons/Filter';
import { Box, IconButton, Pills, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * The title is a translation key, not the finished text.
 */
type QuickFilterItem<ID extends string = string> = { id: ID; title: string; testID?: string };

type Props<ID extends string> = {
  filterList: readonly QuickFilterItem<ID>[];
  /**
   * NoInfer leaves the ids to be inferred from the list alone. An active id that the list lacks is
   * then a type error, where it would otherwise widen the type and pass.
   */
  activeQuickFilter: NoInfer<ID>;
  onPressQuickFilter: (id: ID) => void;
  /** Stands above the row. */
  label?: string;
  /** Opens the page with all filters. */
  onPressFilter?: () => void;
  /**
   * Belongs to the button that opens the filters; a pill brings its own in the list.
   */
  testID?: string;
};

/** Chooses one of a few kinds with a press. */
export function QuickFilter<ID extends string>({
  filterList,
  activeQuickFilter,
  onPressQuickFilter,
  label,
  onPressFilter,
  testID,
}: Props<ID>) {
  const { t } = useTranslation();
  // The label also decides the layout: with one the row is taken to stand on a filter page and
  // reaches past its margin, without one it stays within its parent.
  return (
    <Box gap="xs">
      {label && (
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {label}
        </Text>
      )}
      <Box flexDirection="row" alignItems="center" gap="xs">
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          style={label ? styles.toEdges : undefined}
          contentContainerStyle={[styles.pills, label ? styles.inPage : undefined]}
        >
          {filterList.map(({ id, title, testID: pillID }) => (
            <Pills
              key={id}
              height={32}
              selected={id === activeQuickFilter}
              onPress={() => onPressQuickFilter(id)}
              {...createTestProps(pillID)}
            >
              {t(title)}
            </Pills>
          ))}
        </ScrollView>
        {onPressFilter && (
          <IconButton
            accessibilityLabel={t('pro.history.filter.cta')}
            onPress={onPressFilter}
            {...createTestProps(testID)}
          >
            <Filter width={24} height={24} />
          </IconButton>
        )}
      </Box>
    </Box>
  );
}

/**
 * The two 16s cancel out, so the first pill rests in line with the label and yet the row scrolls
 * to the edge of the screen. They have to change together, along with the page's margin.
 */
const styles = StyleSheet.create({
  pills: { gap: 8 },
  // Filter pages have a margin, which a long row slides under.
  toEdges: { marginHorizontal: -16 },
  inPage: { paddingHorizontal: 16 },
});
