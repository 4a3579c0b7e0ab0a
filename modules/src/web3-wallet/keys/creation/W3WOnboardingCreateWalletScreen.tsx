/*
 * Starts the wallet's creation on opening and shows how far it has got. The work and its state
 * live outside the page, in createWallet and the useCreation store, so leaving doesn't stop it and
 * coming back finds the current step. The page turns that state into the list of steps or the
 * failure page, and enters the wallet if it comes into view when all is done.
 */
import { useIsFocused } from '@react-navigation/native';
import { K_IS_UNSUPPORTED_DEVICE } from 'modules/web3-wallet/core/public';
import { RoadblockPicture } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { BackupDisclaimer } from '../BackupDisclaimer';
import { UnsupportedDevice } from '../gate/UnsupportedDevice';
import { enterWallet } from '../gate/useWeb3Gate';
import { KeyInCloudPicture } from '../pictures';
import { Step } from '../Step';
import { createWallet, steps, useCreation } from './createWallet';

/** Makes the customer's wallet, with no question on the way. */
export default function W3WOnboardingCreateWalletScreen() {
  const { state, step } = useCreation();
  const isInView = useIsFocused();

  useEffect(() => {
    // createWallet returns at once while a creation is running, so opening the page again can't
    // start a second one. After a failure, opening it tries again.
    if (!K_IS_UNSUPPORTED_DEVICE && useCreation.getState().state !== 'done') void createWallet();
  }, []);

  // The wallet may have become ready while its customer looked at another page.
  useEffect(() => {
    // Only a change of focus brings this about, as state isn't among the dependencies. A creation
    // that ends while the page is in view is followed by createWallet's own call of enterWallet.
    if (isInView && useCreation.getState().state === 'done') void enterWallet();
  }, [isInView]);

  // Stands below the hooks, which React needs in the same order at each render.
  if (K_IS_UNSUPPORTED_DEVICE) return <UnsupportedDevice />;
  if (state === 'failed' || state === 'elsewhere') return <CreateWalletFailed why={state} />;
  return <CreateWalletProcess step={step} />;
}

/**
 * step counts from 0, the progress bar from 1. With five steps, step 2 is announced as 3 of 5: two
 * bullets are filled, the third has the thick ring and bold text, and the last two labels are
 * grey.
 */
function CreateWalletProcess({ step }: { step: number }) {
  const { t } = useTranslation();
  return (
    <Step
      picture={<KeyInCloudPicture />}
      title={t('web3.onboard.creation.title')}
      text={t('web3.onboard.creation.desc')}
    >
      <Box
        gap="m"
        alignSelf="center"
        accessibilityRole="progressbar"
        aria-valuemin={1}
        aria-valuemax={steps.length}
        aria-valuenow={step + 1}
        aria-label={t('web3.onboard.creation.title')}
        aria-valuetext={t(steps[step]!)}
      >
        {steps.map((label, place) => (
          <Box key={label} flexDirection="row" alignItems="center" gap="s">
            <Bullet isDone={place < step} isActive={place === step} />
            <Text
              variant="label14"
              color={place > step ? 'inkTertiary' : 'inkPrimary'}
              fontFamily={place === step ? 'Inter-SemiBold' : undefined}
            >
              {t(label)}
            </Text>
          </Box>
        ))}
      </Box>
      <Box mt="xl" p="s" borderRadius="s" bg="subduedWarning">
        <BackupDisclaimer variant="label12" />
      </Box>
    </Step>
  );
}

/**
 * Done and active exclude each other, as place can't be both below step and equal to it. The
 * active ring is 4 wide, which leaves a middle of 6 in the 14.
 */
const Bullet = ({ isDone, isActive }: { isDone: boolean; isActive: boolean }) => (
  <Box
    width={14}
    height={14}
    borderRadius="full"
    borderWidth={isActive ? 4 : 2}
    borderColor={isDone || isActive ? 'productPrimary' : 'outline'}
    bg={isDone ? 'productPrimary' : 'canvasPrimary'}
  />
);

/**
 * why is part of the i18n keys, so a new value needs its own title and desc. Trying again after
 * 'elsewhere' makes createWallet ask for a new cloud session, so another account can be chosen.
 */
function CreateWalletFailed({ why }: { why: 'failed' | 'elsewhere' }) {
  const { t } = useTranslation();
  const { handleOnSwitchProRetail } = useAppSwitcher();
  return (
    <Step
      picture={<RoadblockPicture />}
      title={t(`web3.onboard.creation.${why}.title`)}
      text={t(`web3.onboard.creation.${why}.desc`)}
      buttons={
        <>
          <Button onPress={() => void createWallet()}>{t('web3.onboard.creation.failed.cta1')}</Button>
          <Button variant="text-button" onPress={handleOnSwitchProRetail}>
            {t('web3.onboard.creation.failed.cta2')}
          </Button>
        </>
      }
    />
  );
}
