/*
 * Turns the variant that `useQueryExperiment` finds into content. One component shows its children
 * on an exact match, the other picks a render function by the variant's value, and both show their
 * loading content first.
 */
import type { ExperimentVariant } from 'packages/platform/experiments';
import type { ReactNode } from 'react';
import { type ExperimentQueryOptions, useQueryExperiment } from './useQueryExperiment';

type ExperimentProps = {
  variantKey: string;
  targetVariant: string;
  fallback?: string | ExperimentVariant;
  loadingComponent?: ReactNode;
  children: ReactNode;
};

/** Shows its children to the customers of one variant. */
export function AmplitudeExperiment({
  variantKey,
  targetVariant,
  fallback,
  loadingComponent = null,
  children,
}: ExperimentProps) {
  const { data, isLoading } = useQueryExperiment(variantKey, fallback);
  if (isLoading) return loadingComponent;
  return data?.value === targetVariant ? children : null;
}

type Render = (payload: unknown) => ReactNode;

type SelectorProps = {
  variantKey: string;
  fallback?: string | ExperimentVariant;
  options?: ExperimentQueryOptions;
  renderLoading?: () => ReactNode;
  /**
   * The type demands `off`, so the lookup below has something to end on.
   */
  variants: Record<string, Render> & { off: Render };
};

/** Shows each customer the content of their variant; whoever has none that is listed sees "off". */
export function AmplitudeExperimentSelector({
  variantKey,
  fallback,
  options,
  renderLoading = () => null,
  variants,
}: SelectorProps) {
  const { data, isLoading } = useQueryExperiment(variantKey, fallback, options);
  if (isLoading) return renderLoading();
  // No value looks up "off". A value that is not listed finds nothing and also ends at `off`, but
  // its payload is still passed on.
  const render = variants[data?.value ?? 'off'] ?? variants.off;
  return render(data?.payload);
}
