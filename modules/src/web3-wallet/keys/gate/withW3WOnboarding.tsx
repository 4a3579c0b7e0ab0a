import { LoadingCircle } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, useTheme } from 'packages/tessel-ui';
import { type ComponentType, useEffect } from 'react';
import { RoadblockPicture } from '../pictures';
import { Step } from '../Step';
import { UnsupportedDevice } from './UnsupportedDevice';
import { useFollowWaitingLink } from './useFollowWaitingLink';
import { useWeb3Gate } from './useWeb3Gate';

/** Lets customers to a page of the web3 wallet once they have one that this device can sign for. */
export function withW3WOnboarding<Props extends object>(Screen: ComponentType<Props>) {
  return function GuardedScreen(props: Props) {
    const { data: finding, isError, isFetching, refetch } = useWeb3Gate();
    const isWayOpen = finding === 'open';
    useFollowWaitingLink(isWayOpen);
    useEffect(() => {
      if (finding === 'create' || finding === 'restore')
        void navigationService.reset('W3WOnboardingScreen', { state: finding });
    }, [finding]);

    if (isWayOpen) return <Screen {...props} />;
    if (finding === 'unsupported') return <UnsupportedDevice />;
    if (isError && !isFetching) return <GateFailed onRetry={() => void refetch()} />;
    return <Waiting />;
  };
}

function Waiting() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box
      flex={1}
      bg="canvasPrimary"
      alignItems="center"
      justifyContent="center"
      aria-busy
      aria-label={t('loading.general')}
    >
      <LoadingCircle size="large" color={colors.productPrimary} />
    </Box>
  );
}

function GateFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Step
      picture={<RoadblockPicture />}
      title={t('web3.gate.failed.title')}
      text={t('web3.gate.failed.desc')}
      buttons={<Button onPress={onRetry}>{t('error.button.try_again')}</Button>}
    />
  );
}
