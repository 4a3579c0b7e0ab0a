import { useRoute } from '@react-navigation/native';
import { HomeHeaderV2 } from 'modules/homes/public';
import { useLoginPro, useProStore } from 'modules/pro/core/public';
import { HeaderLeft } from 'modules/shared/header/HeaderLeft';
import { Kawung } from 'modules/shared/Kawung';
import { useAuthBoundStore } from 'packages/auth';
import { hasCreatePinSync } from 'packages/auth/credentials';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons/DovraLogo';
import { checkDeviceClock } from 'packages/network/deviceClock';
import { FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network/events';
import { SystemBars } from 'packages/platform/systemBars';
import { Box, darkTheme, TesselUIThemeProvider, Text, useTheme } from 'packages/tessel-ui';
import { useEffect, useEffectEvent } from 'react';
import type { ProLink } from '../routes';
import { useProDeeplink } from './useProDeeplink';

/** Signed requests are refused when their time is wrong, and the device's may be. */
async function setClock(): Promise<void> {
  const { difference } = await checkDeviceClock();
  if (difference !== undefined) useProStore.getState().timestamp.setServerTimestamp(Date.now() + difference);
}

/** The entry of the Pro area: logs the customer in, and leads on to its home or to the page of a link. */
export default function ProSplashScreen() {
  const link = (useRoute().params ?? {}) as ProLink;
  const { handleDeeplinkNavigation } = useProDeeplink(link);
  const { loginPro } = useLoginPro();

  const enter = useEffectEvent(() => {
    void setClock();
    const goOn = () => {
      featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
      void handleDeeplinkNavigation();
    };
    const { auth, jwt } = useAuthBoundStore.getState();
    if (useProStore.getState().auth.isLoggedInPro || !jwt.jwt || !auth.isLoggedIn) return goOn();
    // Everybody else has no PIN yet, and is led to the page that makes one.
    if (hasCreatePinSync() || !auth.user?.email_verified) void loginPro(goOn);
  });
  useEffect(() => enter(), []);

  return link.skipSplash === 'true' ? <Waiting /> : <Welcome />;
}

/** For who is on the way to one market, from a list outside of Pro. */
function Waiting() {
  const { colors } = useTheme();
  return (
    <ScreenContainer>
      <Box height={56} justifyContent="center" px="m">
        <HeaderLeft />
      </Box>
      <Box flex={1} alignItems="center" justifyContent="center" aria-busy>
        <LoadingCircle size="large" color={colors.inkPrimary} />
      </Box>
    </ScreenContainer>
  );
}

function Welcome() {
  const { t } = useTranslation();
  return (
    <TesselUIThemeProvider theme={darkTheme}>
      <SystemBars isLight={false} />
      <HomeHeaderV2 mode={FeaturesSwitcherMode.PRO} isClosed />
      <Box flex={1} bg="black" alignItems="center" justifyContent="center" aria-busy aria-label={t('loading.general')}>
        <Box position="absolute" top={0} bottom={0} left={0} right={0} style={{ transform: [{ rotate: '180deg' }] }}>
          <Kawung color="staticLight" />
        </Box>
        <Box flexDirection="row" alignItems="center" gap={18}>
          <DovraLogo width={130} height={26} />
          <Text variant="h1" fontFamily="Inter-Medium" color="staticLight">
            Pro
          </Text>
        </Box>
      </Box>
    </TesselUIThemeProvider>
  );
}
