import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import type { QueryState } from 'packages/network';
import type { ReactNode } from 'react';
import { ErrorCard } from './ErrorCard';
import { FailureBoundary } from './FailureBoundary';
import { useRetry } from './useRetry';

type SectionProps<Data> = {
  /** A query, or several joined by `combineQueries`. */
  of: QueryState<Data>;
  /** Left out where `of` only fills a list that is empty: `<FlatList ListEmptyComponent={<Section of={orders} … />}>`. */
  children?: (data: Data) => ReactNode;
  /** Shapes of the size of what comes. */
  loading?: ReactNode;
  /** For content that reaches the edges of the page: a failure stands within its margins. */
  isWide?: boolean;
  /** What an answer without entries means; nothing stands there otherwise. */
  empty?: ReactNode;
  /** A whole page gives a `BasicErrorView`. */
  failed?: (retry: () => Promise<void>) => ReactNode;
};

const isEmpty = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/**
 * A list or a part of a page that the server fills. One that can't be drawn counts as one that couldn't be loaded:
 * `<Section of={orders} empty={<NoOrders />}>{(orders) => orders.map(…)}</Section>`.
 */
export function Section<Data>({
  of: state,
  children,
  loading = <LoadingLines />,
  isWide = false,
  empty = null,
  failed = (retry) => <ErrorCard ctaAction={retry} style={isWide && { margin: 16 }} />,
}: SectionProps<Data>) {
  const { hasFailed, retry } = useRetry(state);
  const { data } = state;
  if (data === undefined) return hasFailed ? failed(retry) : loading;
  if (isEmpty(data)) return empty;
  if (!children) return null;
  return (
    <FailureBoundary of={data} failed={(drawAgain) => failed(() => retry().then(drawAgain))}>
      <Drawn of={data}>{children}</Drawn>
    </FailureBoundary>
  );
}

/** A component of its own, so that what can't be drawn fails inside the boundary. */
const Drawn = <Data,>({ of: data, children }: { of: Data; children: (data: Data) => ReactNode }) => children(data);

const LoadingLines = () => (
  <Placeholder>
    <PlaceholderLine height={20} />
    <PlaceholderLine height={20} width={70} />
  </Placeholder>
);
