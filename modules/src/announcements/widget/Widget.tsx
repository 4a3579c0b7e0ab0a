/*
 * Turns an entry of the content service into a component. Widget queries by name, looks the first
 * entry's type up in a map, and passes the entry's settings on as props, so a setting's name must
 * equal the prop that its component reads. Most components are loaded on first use, with the
 * loading component in their place meanwhile.
 */
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { type ComponentType, lazy, Suspense } from 'react';
import { useQueryWidget } from './useQueryWidget';
import { WidgetAppForceUpdate } from './WidgetAppForceUpdate';

// biome-ignore lint/suspicious/noExplicitAny: the content service decides which settings a widget gets
type WidgetComponent = ComponentType<any>;

/**
 * React's lazy expects a module with a default export, so the named export is wrapped as one. Call
 * this at module level: a lazy component made during a render would be a new type each time and
 * lose its state.
 */
const texts = (name: Exclude<keyof typeof import('./texts'), 'default'>) =>
  lazy(async () => ({ default: (await import('./texts'))[name] as WidgetComponent }));
const about = texts('WidgetMarkdown');

/** What each type of entry is drawn by. One that this version doesn't know shows nothing. */
const components = new Map<string | undefined, WidgetComponent>([
  ['app_force_update', WidgetAppForceUpdate],
  [
    'app_update_homescreen',
    lazy(async () => ({ default: (await import('./WidgetAppUpdateHomeScreen')).WidgetAppUpdateHomeScreen })),
  ],
  [
    'crypto_event_section',
    lazy(async () => ({ default: (await import('./WidgetCryptoEventSection')).WidgetCryptoEventSection })),
  ],
  ['dovra_staking_about', texts('WidgetStakingAbout')],
  ['dovra_staking_benefit', about],
  ['dovra_staking_buy_burn_about', about],
  [
    'dovra_staking_market_statistics',
    lazy(async () => ({ default: (await import('./statistics/WidgetMarketStatistic')).WidgetMarketStatistic })),
  ],
  ['trading_disclaimer', texts('WidgetTradingDisclaimer')],
  ['value_added_tax', texts('WidgetValueAddedTax')],
  ['web3_screener_disclaimer', texts('WidgetW3WScreenerDisclaimer')],
  ['web3_token_detail_disclaimer', texts('WidgetW3WTokenDetailDisclaimer')],
]);

export const LoadingWidgetPlaceholder = () => (
  <DarkmodeSupportFade>
    <PlaceholderLine width={80} />
    <PlaceholderLine />
    <PlaceholderLine width={30} />
  </DarkmodeSupportFade>
);

type Props = { widgetName?: string; language?: string; LoadingComponent?: ComponentType };

/** Shows what the exchange has put under a name, if this version of the app knows how. */
export function Widget({ widgetName = '', language, LoadingComponent = LoadingWidgetPlaceholder }: Props) {
  // The language is part of the query key, so upper-casing it here lets "id" and "ID" share one
  // cached answer.
  const { data, isLoading, refetch } = useQueryWidget({ name: widgetName, language: language?.toUpperCase() });
  if (isLoading) return <LoadingComponent />;

  const [widget] = data?.widgets ?? [];
  const Component = components.get(widget?.type.name);
  if (!Component) return null;
  // Rich text steps in where the plain value is missing or empty. If a name occurs twice, the
  // later one wins.
  const settings = Object.fromEntries(
    (widget?.widgetprops ?? []).map(({ name, value, ValueRichText }) => [name, value || ValueRichText]),
  );
  // refetch comes after the settings, so a setting of that name can't replace it.
  return (
    <Suspense fallback={<LoadingComponent />}>
      <Component {...settings} refetch={refetch} />
    </Suspense>
  );
}
