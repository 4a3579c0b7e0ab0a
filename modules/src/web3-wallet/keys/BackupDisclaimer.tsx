import { isICloudUsed } from 'modules/web3-wallet/core/public';
import { MarkedText } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

/** What becomes of the wallet without its backup. */
export const BackupDisclaimer = (props: TextProps) => (
  <MarkedText
    i18nKey={isICloudUsed ? 'web3.onboard.completed.disclaimer' : 'web3.onboard_gdrive.completed.disclaimer'}
    marks={['plain', 'strong']}
    {...props}
  />
);
