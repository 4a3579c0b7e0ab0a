/*
 * Draws the question whether a dapp may be connected: who asks, what it would be able to do, and
 * which addresses it would see. It holds no state and approves nothing itself. Both buttons only
 * call back, and `answerProposal` goes on from there to the PIN and the approval.
 */
import { type Dapp, DappHead, nameOf } from 'modules/web3-wallet/dapps/public';
import { useTranslation } from 'packages/i18n';
import { Eye, SwapHorizontal } from 'packages/icons';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { truncateAddress } from 'packages/utils/truncateAddress';

/**
 * `addresses` come in full and are shortened for display only. Each one is also the React key of
 * its row, so no address may come twice.
 */
type Props = { dapp: Dapp; addresses: string[]; onAccept: () => void; onReject: () => void };

/** What a dapp gets by being connected: it sees, and may ask. */
export function ConnectSheet({ dapp, addresses, onAccept, onReject }: Props) {
  const { t } = useTranslation();
  // One name serves both the title and the prompt, so the two can't disagree about who is asking.
  const site = nameOf(dapp);
  return (
    <Box px="m" pt="xs" pb="m" gap="l">
      <DappHead dapp={dapp} title={t('web3.wallet_connect.bottom_sheet.title', { site })} />
      <Box gap="s">
        <Text variant="label12" color="inkTertiary">
          {t('web3.wallet_connect.bottom_sheet.prompt', { site })}
        </Text>
        <Right Icon={Eye} text={t('web3.wallet_connect.bottom_sheet.desc1')} />
        <Right Icon={SwapHorizontal} text={t('web3.wallet_connect.bottom_sheet.desc2')} />
      </Box>
      <Box gap="xs">
        <Text variant="label12" color="inkTertiary">
          {t('web3.receive.address.title')}
        </Text>
        {addresses.map((address) => (
          <Text key={address} fontFamily="IBMPlexMono-Regular">
            {truncateAddress(address)}
          </Text>
        ))}
      </Box>
      <Box gap="xs">
        <Button onPress={onAccept} testID="btn-connect">
          {t('web3.wallet_connect.bottom_sheet.cta1')}
        </Button>
        <Button variant="tertiary" onPress={onReject} testID="btn-reject">
          {t('web3.wallet_connect.bottom_sheet.cta2')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * One line of what the dapp may do. The circle keeps its 32 points, and `flex` gives the text the
 * rest of the row, so a long translation wraps beside the icon.
 */
function Right({ Icon, text }: { Icon: IconComponent; text: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Box width={32} height={32} borderRadius="full" bg="canvasSecondary" alignItems="center" justifyContent="center">
        <Icon width={16} height={16} color={colors.inkSecondary} />
      </Box>
      <Text flex={1}>{text}</Text>
    </Box>
  );
}
