/*
 * Waits until it can be decided where a link leads, and then replaces the navigation state once.
 * Two locks and the identity check are awaited in turn; after them the feature status is read from
 * its store, not from a render that may be outdated by then. An area that is switched off or
 * closed by the experiment leads out of Pro, and otherwise `destinationOf` supplies the routes.
 */
import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useFeatureControlContext, useIsFeatureEntryAllowed, useTrackWidgetClick } from 'modules/pro/core/public';
import { useAuthBoundStore, useKYC } from 'packages/auth';
import { useExperimentContext } from 'packages/experiments';
import { navigationService } from 'packages/navigation';
import { K_FLAG_PRO_ACCESS_EXPERIMENT, useAppSwitcher } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useRef } from 'react';
import type { ProLink } from '../routes';
import { destinationOf, isHistory, needsAccount } from './destinations';

/** Leads from the entry screen to the page that a link names, as far as the Pro area is open. */
export function useProDeeplink(link: ProLink) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { experiment, mutex: experimentLock } = useExperimentContext();
  const { mutex: statusLock } = useFeatureControlContext();
  const { ask, wasApproved } = useKYC();
  const isFeatureEntryAllowed = useIsFeatureEntryAllowed();
  const { switchToRetailMode } = useAppSwitcher();
  const trackWidgetClick = useTrackWidgetClick();
  const isOpen = useIsOpen();
  // Set before the first await, so a second call returns at once even while the first is still
  // waiting.
  const isDone = useRef(false);

  const isAccountReady = async () => {
    // For a link that needs no account the answer false does no harm, since `destinationOf` looks
    // at it just for links that need one.
    if (!needsAccount(link) || !useAuthBoundStore.getState().auth.isLoggedIn) return false;
    const identity = await ask({ isQuiet: true });
    // Whoever is being verified again still has their histories.
    return identity?.status === 'approved' || (wasApproved && isHistory(link));
  };

  const isAreaOpen = () => {
    const access = experiment?.variant(K_FLAG_PRO_ACCESS_EXPERIMENT)?.value;
    // A missing experiment, variant or value leaves the area open; a value other than `on` closes
    // it.
    return !access || access === 'on';
  };

  /** Decides by what is known once nobody asks any more; the customer may have left by then. */
  const handleDeeplinkNavigation = async () => {
    if (isDone.current) return;
    isDone.current = true;
    if (link.fromWidget && link.symbol) trackWidgetClick(link.symbol);
    await statusLock?.waitForUnlock();
    await experimentLock?.waitForUnlock();
    const visitor = { isAccountReady: await isAccountReady(), isEntryAllowed: false };
    if (!isOpen.current) return;

    const { status } = featureControlStore.getState();
    if (status === FeatureFlagStatus.OFF) return switchToRetailMode();
    if (!isAreaOpen()) return void navigationService.reset('MainStack');
    visitor.isEntryAllowed = isFeatureEntryAllowed(link.feature ?? '');
    // With a status that is neither off nor live, the link is ignored and the tabs open by
    // themselves.
    const routes = status === FeatureFlagStatus.LIVE ? destinationOf(link, visitor) : [{ name: 'ProMainScreen' }];
    // The last route is the one in view. For a transfer link there are two, so the index is 1 and
    // the way back leads to the tabs.
    navigation.reset({ index: routes.length - 1, routes } as StackNavigationState<ParamListBase>);
  };
  return { handleDeeplinkNavigation };
}
