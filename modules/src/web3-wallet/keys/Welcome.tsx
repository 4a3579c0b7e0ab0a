import { useTranslation } from 'packages/i18n';
import type { ReactNode } from 'react';
import { OwnWalletPicture } from './pictures';
import { Step } from './Step';

/** Says what a wallet of one's own is, above the way to it. */
export function Welcome({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Step
      picture={<OwnWalletPicture />}
      title={t('web3.wallet_creation.welcome')}
      text={t('web3.wallet_creation.welcome.desc')}
      buttons={children}
    />
  );
}
