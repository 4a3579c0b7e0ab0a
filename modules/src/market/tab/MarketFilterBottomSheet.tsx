/*
 * Shows the available categories as pills and keeps the choice in a draft of its own. The draft
 * also drives the count query, so the number on the apply button follows the presses. Only the
 * apply button hands the draft to the owner; clearing empties the draft and has to be applied like
 * any other change.
 */
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Pills, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useQueryMarketAvailableFilters, useQueryMarketSummaries } from './queries';

type CategoryIds = (number | string)[];
type Props = { close: () => void; categoryIds: CategoryIds; setCategoryIds: (categoryIds: CategoryIds) => void };

/** Chooses the categories whose markets the list shows. Nothing changes before the customer says so. */
export function MarketFilterBottomSheet({ close, categoryIds, setCategoryIds }: Props) {
  const { t } = useTranslation();
  // Takes the owner's choice only when the sheet is mounted; a later change of the prop would not
  // reach the draft.
  const [draft, setDraft] = useState(categoryIds);
  const filters = useQueryMarketAvailableFilters();
  // Counts for the draft, not for the choice in use. The query is off while the draft is empty,
  // and the button then shows its plain label.
  const { data: summary } = useQueryMarketSummaries(draft);
  // Toggles one category: from [3, 5], a press on 5 gives [3] and a press on 8 gives [3, 5, 8]. It
  // builds a new array instead of changing the old one, which the owner still holds as its own
  // choice until the draft is applied.
  const press = (id: number | string) =>
    setDraft(draft.includes(id) ? draft.filter((chosen) => chosen !== id) : [...draft, id]);
  return (
    <Box px="m" pb="m" gap="m">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {t('market.filter.category')}
      </Text>
      <Section of={filters}>
        {(categories) => (
          <Box flexDirection="row" flexWrap="wrap" columnGap="xs" rowGap="m">
            {categories.map(({ id, name }) => (
              <Pills key={id} behavior="multiple-select" selected={draft.includes(id)} onPress={() => press(id)}>
                {name}
              </Pills>
            ))}
          </Box>
        )}
      </Section>
      <Box flexDirection="row" gap="s" mt="xs">
        <Button
          variant="secondary"
          disabled={draft.length === 0}
          onPress={() => setDraft([])}
          containerProps={{ flex: 1 }}
        >
          {t('pricealert.list.clear')}
        </Button>
        <Button
          onPress={() => {
            setCategoryIds(draft);
            close();
          }}
          containerProps={{ flex: 1 }}
        >
          {/* Nobody can tell how many there are before the exchange has counted them. */}
          {draft.length > 0 && summary
            ? t('market.filter.cta.apply_multiple', { amount: summary.market_count })
            : t('market.filter.cta.apply')}
        </Button>
      </Box>
    </Box>
  );
}
