import { useNavigation } from '@react-navigation/native';
import { useLoadProgress, usePageHeader } from 'modules/webPages/public';
import { getAppVersion } from 'packages/auth/user';
import { ProgressBar, ScreenContainer } from 'packages/components';
import { EXCHANGE_WEB_DOMAIN, isOnDomain } from 'packages/components/links';
import { useBackKey } from 'packages/platform/backKey';
import { LastingWebView } from 'packages/platform/embeddedPage/LastingWebView';
import type { WebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box } from 'packages/tessel-ui';
import { useRef, useState } from 'react';

export type CheckoutProps = { link: string; title?: string; goHome: () => void };

/** The payment page inside the app; it ends on the exchange's own site. */
export function CheckoutPage({ link, title = '', goHome }: CheckoutProps) {
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const isDone = useRef(false);
  const { progress, isLoading, setProgress } = useLoadProgress();

  const goBack = () => (canGoBack ? view.current?.goBack() : navigation.goBack());
  useBackKey(goBack);
  usePageHeader({ title, onBack: goBack, onClose: navigation.goBack });

  return (
    <ScreenContainer safeAreaTop={false}>
      <LastingWebView
        key={link}
        ref={view}
        source={{ uri: link }}
        applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
        onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
        onNavigationStateChange={(page) => {
          setCanGoBack(page.canGoBack);
          if (isDone.current || !isOnDomain(page.url, EXCHANGE_WEB_DOMAIN)) return;
          isDone.current = true;
          goHome();
        }}
      />
      {isLoading && (
        <Box position="absolute" top={0} left={0} right={0}>
          <ProgressBar progress={progress} />
        </Box>
      )}
    </ScreenContainer>
  );
}
