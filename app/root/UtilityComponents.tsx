/*
 * Wraps the app in its shared providers and connects the query client with the answers kept from
 * an earlier run. Data comes first, then language, push, tracking and experiments, then session
 * and verification, and the layout and gesture layers lie closest to the screens. Kept answers are
 * put back before any child renders, and keeping new ones begins after the first mount.
 */
import { PortalProvider } from '@gorhom/portal';
import { QueryClientProvider } from '@tanstack/react-query';
import { PerpsKYCProvider } from 'modules/futures/kyc/PerpsKYCProvider';
import { KYCProvider } from 'modules/identity/KYCProvider';
import { InAppNotifier } from 'modules/notification/InAppNotifier';
import { AuthActionsProvider } from 'modules/security/session/AuthActionsProvider';
import { AmplitudeExperimentProvider } from 'packages/experiments';
import i18n, { I18nextProvider } from 'packages/i18n';
import { keepAnswers, queryClient, restoreAnswers } from 'packages/network/query/queryClient';
import { KeyboardProvider } from 'packages/platform/keyboard';
import { TokenProvider } from 'packages/push';
import { type ReactNode, useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TrackingProvider } from '../tracking/TrackingProvider';

/**
 * Without a flex of its own the gesture root would have no height to give to the screens inside
 * it.
 */
const fill = { flex: 1 } as const;

/** What every screen relies on. Each provider reads only those around it, so their order counts. */
export function UtilityComponents({ children }: { children: ReactNode }) {
  // Used for its timing: React runs the initialiser during the first render, before the children
  // render and their queries look into the cache. An effect would be too late, as the effects of
  // children run before those of their parent. The state itself is not read.
  useState(restoreAnswers);
  // Passed as the effect itself, so whatever it returns is what React treats as the clean-up on
  // unmount. The empty list keeps it to one run per mount.
  useEffect(keepAnswers, []);
  return (
    <QueryClientProvider client={queryClient}>
      <I18nextProvider i18n={i18n}>
        <TokenProvider>
          <TrackingProvider>
            <AmplitudeExperimentProvider>
              <AuthActionsProvider>
                <KYCProvider>
                  <PerpsKYCProvider>
                    <SafeAreaProvider>
                      <GestureHandlerRootView style={fill}>
                        <PortalProvider>
                          <InAppNotifier>
                            <KeyboardProvider statusBarTranslucent>{children}</KeyboardProvider>
                          </InAppNotifier>
                        </PortalProvider>
                      </GestureHandlerRootView>
                    </SafeAreaProvider>
                  </PerpsKYCProvider>
                </KYCProvider>
              </AuthActionsProvider>
            </AmplitudeExperimentProvider>
          </TrackingProvider>
        </TokenProvider>
      </I18nextProvider>
    </QueryClientProvider>
  );
}
