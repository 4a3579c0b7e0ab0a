import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { type Dapp, mayMoveTokens, otherSiteIn, showHidden } from '../who/dapp';
import { DangerNotice } from './DangerNotice';
import { DappHead, nameOf } from './DappHead';
import { Decision } from './Decision';

type Props = {
  dapp: Dapp;
  message: string;
  /** What its bytes say: warnings go by it. */
  signed: string;
  onConfirm: () => void;
  onReject: () => void;
};

/** In letters. A phone that draws a stranger's longest text at once stands still for it. */
const PIECE = 5000;
/** No name of a site is longer. */
const LONGEST_SITE = 253;

/** A message to its last word, and only below it the way to sign it. */
export function SignMessageSheet({ dapp, message, signed, onConfirm, onReject }: Props) {
  const { t } = useTranslation();
  const [text] = useState(() => showHidden(message));
  const [end, setEnd] = useState(PIECE);
  const isWhole = end >= text.length;
  const other = otherSiteIn(signed, dapp.host);
  return (
    <Box px="m" pt="xs" pb="m" gap="l">
      <DappHead dapp={dapp} title={t('web3.message_signing.title', { site: nameOf(dapp) })} />
      {other && (
        <DangerNotice
          title={t('web3.dapp.other_site.title', { site: showHidden(other.slice(0, LONGEST_SITE)) })}
          text={t('web3.dapp.other_site.desc')}
        />
      )}
      {mayMoveTokens(signed) && (
        <DangerNotice title={t('web3.dapp.permission.title')} text={t('web3.dapp.permission.desc')} />
      )}
      <Box gap="xs">
        <Text variant="label12" color="inkTertiary">
          {t('web3.message_signing.message.title')}
        </Text>
        <Box bg="canvasSecondary" borderRadius="s" p="s">
          <Text testID="lbl-message">{text.slice(0, end)}</Text>
        </Box>
        {!isWhole && (
          <Button variant="secondary" onPress={() => setEnd(end + PIECE)} testID="btn-read-on">
            {t('web3.message_signing.read_on.cta')}
          </Button>
        )}
      </Box>
      <Decision isReady={isWhole} onConfirm={onConfirm} onReject={onReject} />
    </Box>
  );
}
