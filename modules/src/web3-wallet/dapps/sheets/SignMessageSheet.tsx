import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { type Dapp, givesPermission, otherSiteIn, showHidden } from '../who/dapp';
import { DangerNotice } from './DangerNotice';
import { DappHead, nameOf } from './DappHead';
import { Decision } from './Decision';

type Props = { dapp: Dapp; message: string; onConfirm: () => void; onReject: () => void };

/** A message to its last word, and only below it the way to sign it. */
export function SignMessageSheet({ dapp, message, onConfirm, onReject }: Props) {
  const { t } = useTranslation();
  const other = otherSiteIn(message, dapp.host);
  return (
    <Box px="m" pt="xs" pb="m" gap="l">
      <DappHead dapp={dapp} title={t('web3.message_signing.title', { site: nameOf(dapp) })} />
      {other && (
        <DangerNotice
          title={t('web3.dapp.other_site.title', { site: showHidden(other) })}
          text={t('web3.dapp.other_site.desc')}
        />
      )}
      {givesPermission(message) && (
        <DangerNotice title={t('web3.dapp.permission.title')} text={t('web3.dapp.permission.desc')} />
      )}
      <Box gap="xs">
        <Text variant="label12" color="inkTertiary">
          {t('web3.message_signing.message.title')}
        </Text>
        <Box bg="canvasSecondary" borderRadius="s" p="s">
          <Text testID="lbl-message">{showHidden(message)}</Text>
        </Box>
      </Box>
      <Decision onConfirm={onConfirm} onReject={onReject} />
    </Box>
  );
}
