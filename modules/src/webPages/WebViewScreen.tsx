import { useMount } from 'modules/shared/controls/useMount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useMutateFetchMe } from 'packages/account';
import { useAuth } from 'packages/auth';
import { WebPage } from './WebPage';

/** Shows the exchange's own web pages without leaving the app. */
export default function WebViewScreen() {
  const { params } = useCommonProps<'WebViewScreen'>().route;
  const { isLoggedIn } = useAuth();
  const { mutate: fetchMe } = useMutateFetchMe();

  useMount(() => {
    if (isLoggedIn) fetchMe();
  });
  return <WebPage key={params?.link} {...params} />;
}
