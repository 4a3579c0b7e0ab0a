import { Placeholder, PlaceholderLine } from 'packages/components/loaders';
import type { ComponentType } from 'react';
import { useQueryWidget } from './useQueryWidget';
import { WidgetAppForceUpdate } from './WidgetAppForceUpdate';
import { WidgetValueAddedTax } from './WidgetValueAddedTax';

// biome-ignore lint/suspicious/noExplicitAny: the content service decides which settings a widget gets
const components = new Map<string | undefined, ComponentType<any>>([
  ['app_force_update', WidgetAppForceUpdate],
  ['value_added_tax', WidgetValueAddedTax],
]);

const ThreeLines = () => (
  <Placeholder>
    <PlaceholderLine />
    <PlaceholderLine />
    <PlaceholderLine width={60} />
  </Placeholder>
);

type Props = { widgetName: string; language?: string; LoadingComponent?: ComponentType };

/** Shows what the exchange has put under a name, if this version of the app knows how. */
export function Widget({ widgetName, language, LoadingComponent = ThreeLines }: Props) {
  const { data, isLoading, refetch } = useQueryWidget({ name: widgetName, language: language?.toUpperCase() });
  if (isLoading) return <LoadingComponent />;

  const [widget] = data?.widgets ?? [];
  const Component = components.get(widget?.type.name);
  if (!Component) return null;
  const settings = Object.fromEntries(
    (widget?.widgetprops ?? []).map(({ name, value, ValueRichText }) => [name, value || ValueRichText]),
  );
  return <Component {...settings} refetch={refetch} />;
}
