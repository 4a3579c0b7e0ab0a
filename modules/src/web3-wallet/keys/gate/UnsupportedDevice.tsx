/*
 * Fills a Step with a notice and one button, which runs the app switcher's handler; nothing here
 * leads on into the wallet. hasSwitcher is passed to Step as it came, undefined where the caller
 * leaves it out.
 */
import { RoadblockPicture } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { Button } from 'packages/tessel-ui';
import { Step } from '../Step';

/** Keys can't be kept, or backed up, on this device. */
export function UnsupportedDevice({ hasSwitcher }: { hasSwitcher?: boolean }) {
  const { t } = useTranslation();
  const { handleOnSwitchProRetail } = useAppSwitcher();
  return (
    <Step
      hasSwitcher={hasSwitcher}
      picture={<RoadblockPicture />}
      title={t('web3.unsupported_device.title')}
      text={t('web3.unsupported_device.desc')}
      buttons={<Button onPress={handleOnSwitchProRetail}>{t('web3.unsupported_device.cta')}</Button>}
    />
  );
}
