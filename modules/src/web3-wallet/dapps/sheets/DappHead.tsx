import { DappLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { type Dapp, showHidden } from '../who/dapp';
import { DangerNotice } from './DangerNotice';

/** In letters. No honest name comes near it, and a phone stands still for the longest ones. */
const LONGEST_NAME = 200;

/** A name of its own choice, for the middle of a sentence or its beginning. */
export const nameOf = ({ name, host }: Dapp): string =>
  showHidden(name.slice(0, LONGEST_NAME)).replace(/\s+/g, ' ').trim() || host;

/** Who asks: first the words and the picture that it has chosen, then where it really is. */
export function DappHead({ dapp, title }: { dapp: Dapp; title: string }) {
  const { t } = useTranslation();
  const { host, icon, trust } = dapp;
  return (
    <Box gap="m">
      <Box alignItems="center">
        <DappLogo imageUrl={icon} size={52} />
        <Text variant="h3" textAlign="center" accessibilityRole="header" mt="s" numberOfLines={3}>
          {title}
        </Text>
        <Text fontFamily="IBMPlexMono-Regular" color="inkSecondary" textAlign="center" mt="xxxs" testID="lbl-dapp-host">
          {host || t('web3.dapp.unknown_host.label')}
        </Text>
        {trust === 'unconfirmed' && (
          <Text variant="label12" color="inkWarning" textAlign="center" mt="xxxs">
            {t('web3.dapp.unconfirmed.label')}
          </Text>
        )}
      </Box>
      {trust === 'dangerous' && (
        <DangerNotice title={t('web3.dapp.dangerous.title')} text={t('web3.dapp.dangerous.desc')} />
      )}
    </Box>
  );
}
