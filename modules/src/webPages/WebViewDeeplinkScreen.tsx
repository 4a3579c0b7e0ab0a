import { useMount } from 'modules/shared/controls/useMount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { addressToLoad } from './addressToLoad';
import { WebPage } from './WebPage';

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A link from outside may name a page of ours to show here, and nothing else of what a link can carry counts. */
export default function WebViewDeeplinkScreen() {
  const { navigationService, route } = useCommonProps<'WebViewDeeplinkScreen'>();
  const link = text(route.params?.link) ?? '';
  const isOurs = addressToLoad(link) !== undefined;

  useMount(() => {
    if (!isOurs) void navigationService.replace('Default404Screen');
  });
  return isOurs ? <WebPage key={link} link={link} title={text(route.params?.title)} /> : null;
}
