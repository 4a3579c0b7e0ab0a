/*
 * Shows guests a strip that opens the sheet asking them to sign up or log in. A press logs the
 * event first and then calls showAuthBlocker, which needs nothing from this component.
 */
import { useTranslation } from 'packages/i18n';
import { StarBlink } from 'packages/icons';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_BANNER_CLICK_BANNER } from 'packages/tracking/events';
import { showAuthBlocker } from '../guard/AuthBlockerBottomSheet';
import { Strip } from './Strip';

/** For guests. */
export function SignupBanner({ fromScreen = '' }: { fromScreen?: string }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const open = () => {
    // An empty fromScreen sends no properties at all instead of a blank activePage.
    logEvent(
      K_TRACKING_DOVRA_PAGE_REGISTER_NAVBAR_BANNER_CLICK_BANNER,
      fromScreen ? { activePage: fromScreen } : undefined,
    );
    showAuthBlocker();
  };
  return <Strip Icon={StarBlink} label={t('home.nudge.register')} onPress={open} testID="btn-account-banner-signup" />;
}
