/*
 * Draws article cards from a query that the caller owns, so one component serves several lists.
 * Section chooses between the loading shape, the error card and the row, while the ref and
 * onIndexChange go straight through to the row.
 */
import { type AcademyPost, AcademySliderItem } from 'modules/market/academy/public';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import type { Ref } from 'react';

/**
 * Shared by the cards and the loading shape, so that the placeholder is as wide as the card that
 * replaces it.
 */
const WIDTH = 176;

type Props = {
  of: QueryState<AcademyPost[]>;
  /** Reported with the address of an article that is opened. */
  event: string;
  onIndexChange?: (index: number) => void;
  ref?: Ref<CardRowHandle>;
};

/** Articles of the academy side by side. An academy without any is one that couldn't be asked. */
export function Posts({ of: posts, event, onIndexChange, ref }: Props) {
  const { t } = useTranslation();
  // A function, since Section hands a retry to `failed`; `empty` takes a finished element, so
  // there it is called at once with the query's own refetch.
  const failed = (retry: () => unknown) => (
    <Box px="m">
      <ErrorCard title={t('error_message.news.title')} ctaAction={retry} />
    </Box>
  );
  return (
    <Section of={posts} loading={<Shape />} failed={failed} empty={failed(() => posts.refetch?.())}>
      {(articles) => (
        <CardRow
          ref={ref}
          data={articles}
          keyExtractor={({ slug }, index) => slug ?? String(index)}
          renderItem={(article) => <AcademySliderItem item={article} trackingEventName={event} />}
          cardWidth={WIDTH}
          onIndexChange={onIndexChange}
        />
      )}
    </Section>
  );
}

const Shape = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    <PlaceholderLine height={184} style={{ width: WIDTH, borderRadius: 8 }} noMargin />
  </Placeholder>
);
