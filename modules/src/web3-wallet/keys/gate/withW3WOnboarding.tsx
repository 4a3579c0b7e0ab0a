import { HomeHeaderV2 } from 'modules/homes/public';
import { Header } from 'modules/shared/header/Header';
import { RoadblockPicture } from 'modules/web3-wallet/parts/public';
import { LoadingCircle } from 'packages/components/loaders';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Button, useTheme } from 'packages/tessel-ui';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Step } from '../Step';
import { UnsupportedDevice } from './UnsupportedDevice';
import { useWaitingLink } from './useWaitingLink';
import { useWeb3Gate } from './useWeb3Gate';

/** A page that draws its own header isn't there yet: whoever waits for it can still leave. */
export const WithWayBack = ({ hasHeader = true, children }: { hasHeader?: boolean; children: ReactNode }) =>
  hasHeader ? (
    children
  ) : (
    <Box flex={1}>
      <Header />
      {children}
    </Box>
  );

/** Lets customers to a page of the web3 wallet once they have one that this device can sign for. */
export function withW3WOnboarding<Props extends { hasHeader?: boolean }>(Screen: ComponentType<Props>) {
  return function GuardedScreen(props: Props) {
    const { data: finding, isError, isFetching, refetch, who } = useWeb3Gate();
    const isWayOpen = finding === 'open';
    const [openFor, setOpenFor] = useState<{ who: string | undefined }>();
    if (isWayOpen && (!openFor || openFor.who !== who)) setOpenFor({ who });
    // When the exchange has decided on an identity, its customer keeps the page while we look again.
    const isKept = finding === undefined && !isError && openFor !== undefined && openFor.who === who;
    useWaitingLink(finding);

    if (isWayOpen || isKept) return <Screen {...props} />;
    const isTab = props.hasHeader === undefined;
    return (
      <WithWayBack hasHeader={props.hasHeader}>
        {finding === 'unsupported' ? (
          <UnsupportedDevice hasSwitcher={isTab} />
        ) : isError && !isFetching ? (
          <GateFailed hasSwitcher={isTab} onRetry={() => void refetch()} />
        ) : (
          <Waiting isTab={isTab} />
        )}
      </WithWayBack>
    );
  };
}

/** On a tab the switcher above it is the way out. */
function Waiting({ isTab }: { isTab: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box flex={1} bg="canvasPrimary">
      {isTab && <HomeHeaderV2 mode={FeaturesSwitcherMode.W3W} />}
      <Box flex={1} alignItems="center" justifyContent="center" aria-busy aria-label={t('loading.general')}>
        <LoadingCircle size="large" color={colors.productPrimary} />
      </Box>
    </Box>
  );
}

function GateFailed({ hasSwitcher, onRetry }: { hasSwitcher: boolean; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Step
      hasSwitcher={hasSwitcher}
      picture={<RoadblockPicture />}
      title={t('web3.gate.failed.title')}
      text={t('web3.gate.failed.desc')}
      buttons={<Button onPress={onRetry}>{t('error.button.try_again')}</Button>}
    />
  );
}
