import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import type { QueryState } from 'packages/network';
import type { ReactNode } from 'react';
import { ErrorCard } from './ErrorCard';
import { useRetry } from './useRetry';

type SectionProps<Data> = {
  /** A query, or several joined by `combineQueries`. */
  of: QueryState<Data>;
  /** Left out where `of` only fills a list that is empty: `<FlatList ListEmptyComponent={<Section of={orders} … />}>`. */
  children?: (data: Data) => ReactNode;
  /** Shapes of the size of what comes. */
  loading?: ReactNode;
  /** What an answer without entries means; nothing stands there otherwise. */
  empty?: ReactNode;
  /** A whole page gives a `BasicErrorView`. */
  failed?: (retry: () => Promise<void>) => ReactNode;
};

const isEmpty = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/**
 * A list or a part of a page that the server fills:
 * `<Section of={orders} empty={<NoOrders />}>{(orders) => orders.map(…)}</Section>`.
 */
export function Section<Data>({
  of: state,
  children,
  loading = <LoadingLines />,
  empty = null,
  failed = (retry) => <ErrorCard ctaAction={retry} />,
}: SectionProps<Data>) {
  const { hasFailed, retry } = useRetry(state);
  if (state.data !== undefined) return isEmpty(state.data) ? empty : children?.(state.data);
  return hasFailed ? failed(retry) : loading;
}

const LoadingLines = () => (
  <Placeholder>
    <PlaceholderLine height={20} />
    <PlaceholderLine height={20} width={70} />
  </Placeholder>
);
