/*
 * Switches between the retail, Pro and web3 areas and works out whether Pro is open. The mode
 * lives in `retailAppStore`. The exported setters write it for an area that has come into view,
 * while the hook's actions first ask navigation to reset to the area's stack, then write the mode
 * and log the switch. These actions read the mode when they are called, so a handler from an
 * earlier render still acts on the present one.
 */
import { FeaturesSwitcherMode, K_STORAGE_ON_WEB3_WALLET_MODE } from 'packages/config/constants';
import { useQueryExperiment } from 'packages/experiments';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { defaultKVStore } from 'packages/storage';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_SWITCH_APP_MODE } from 'packages/tracking/startEvents';
import { useMemo } from 'react';
import { FeatureFlagStatus, featureControlStore } from './featureControl';
import { navigationService } from './navigationService';
import { retailAppStore } from './retailAppStore';

type Mode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];

const { PRO, RETAIL, W3W } = FeaturesSwitcherMode;
export const stackOfMode = { [PRO]: 'ProStack', [RETAIL]: 'MainStack', [W3W]: 'W3WStack' } as const;
export const K_FLAG_PRO_ACCESS_EXPERIMENT = 'dovra-pro-experiment-v2';

const currentMode = () => retailAppStore.getState().appMode.currAppMode;

/** An area writes its own mode when it comes into view, so that the switcher and the stored mode never disagree. */
const enter = (mode: Mode) => () => {
  defaultKVStore.set(K_STORAGE_ON_WEB3_WALLET_MODE, mode === W3W);
  errorMonitor.setTag('app_stack_mode', mode);
  retailAppStore.getState().appMode.switchAppMode(mode);
};

/**
 * Made once for the module, so the setters keep the same identity across renders.
 */
export const setProState = enter(PRO);
export const setRetailState = enter(RETAIL);
export const setW3WAppState = enter(W3W);

export function useProAccessExperiment() {
  const { data, ...query } = useQueryExperiment(K_FLAG_PRO_ACCESS_EXPERIMENT, undefined, { gcTime: 0, staleTime: 0 });
  // Without a value, as before an answer, the experiment counts as enabled; once there is one,
  // only 'on' does.
  return { ...query, isExperimentEnabled: data?.value ? data.value === 'on' : true };
}

export function useIsProEnabled() {
  const { isExperimentEnabled } = useProAccessExperiment();
  const proAppStatus = featureControlStore((state) => state.status);
  // Only OFF closes Pro here: with MAINTENANCE or a status that is still undefined it stays
  // active.
  return { isProActive: isExperimentEnabled && proAppStatus !== FeatureFlagStatus.OFF, proAppStatus };
}

/** Moves the customer between the retail, Pro and web3 areas. */
export function useAppSwitcher() {
  const appMode = retailAppStore((state) => state.appMode.currAppMode);
  const { isProActive } = useIsProEnabled();
  const tracking = useTracking();

  const actions = useMemo(() => {
    const switchTo = (mode: Mode) => {
      // A link may have opened another area above the customer's own, which is then the way back.
      if (currentMode() === mode && navigationService.isInView(stackOfMode[mode])) return;
      void navigationService.reset(stackOfMode[mode]);
      retailAppStore.getState().appMode.switchAppMode(mode);
      tracking.logEvent(K_TRACKING_DOVRA_SWITCH_APP_MODE, { mode });
    };
    return {
      switchToProMode: () => switchTo(PRO),
      switchToRetailMode: () => switchTo(RETAIL),
      handleOnSwitchToW3W: () => {
        // A second call from inside the wallet would otherwise overwrite a remembered PRO with
        // RETAIL.
        if (currentMode() !== W3W)
          retailAppStore.getState().appMode.setPrevAppMode(currentMode() === PRO ? PRO : RETAIL);
        switchTo(W3W);
      },
      /** Leaves the web3 wallet for the area that the customer came from. */
      handleOnSwitchProRetail: () => {
        // Outside the wallet the mode stays the same, so this only brings its stack back if
        // another covers it.
        if (currentMode() !== W3W) return switchTo(currentMode());
        // `switchTo` does not touch the stored flag, so it is cleared here.
        defaultKVStore.set(K_STORAGE_ON_WEB3_WALLET_MODE, false);
        // Whoever came from PRO lands in RETAIL if Pro has been closed in the meantime.
        switchTo(isProActive && retailAppStore.getState().appMode.prevAppMode === PRO ? PRO : RETAIL);
      },
    };
  }, [isProActive, tracking]);

  return { appMode, ...actions, setProState, setRetailState, setW3WAppState };
}
