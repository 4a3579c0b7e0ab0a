/*
 * Draws the wallet's address for one chain type as a code to scan and as text, with buttons to
 * copy or share it. The address is read from the wallet store, so the pages that use the card pass
 * in no address, just the chain type and their own warning. The warning stands in the same frame
 * right under the address.
 */
import { ScannableCode } from 'modules/shared/controls/ScannableCode';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { Copy } from 'packages/icons/Copy';
import { Share } from 'packages/icons/Share';
import { shareText } from 'packages/platform/share/text';
import { Box, IconButton, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';

type Props = {
  /**
   * Picks the address by itself: networks of one chain type share it, so the name of the network
   * has to come in through the warning.
   */
  chainType: string;
  /** What a sender has to mind, with its last words marked. */
  warning: { key: string; values: Record<string, string> };
};

/** The wallet's own address, to be scanned, copied or passed on. */
export function ReceiveAddressCard({ chainType, warning }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { save } = useClipboard();
  // Where there is no address the text shows '-', the code gets undefined instead of an empty
  // value, and the share button does nothing.
  const address = useW3WStore(({ W3WID }) => W3WID.getWalletAddress(chainType));
  // Without "as const" the type would widen from 'success' to any string.
  const copied = { type: 'success', description: t('web3.receive.topup.snackbar') } as const;
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="m" overflow="hidden">
      <Box alignItems="center" p="l" gap="m">
        <ScannableCode value={address || undefined} size={176} />
        <Text
          fontFamily="IBMPlexMono-Regular"
          variant="label14"
          width="100%"
          textAlign="center"
          testID="lbl-wallet-address"
        >
          {address || '-'}
        </Text>
        <Box flexDirection="row" gap="m">
          <IconButton
            onPress={() => void save(address, copied)}
            accessibilityLabel={t('web3.receive.copy_address.label')}
            testID="btn-copy-address"
          >
            <Copy color={colors.productPrimary} />
          </IconButton>
          <IconButton
            onPress={() => void (address && shareText(address))}
            accessibilityLabel={t('web3.receive.share_address.label')}
            testID="btn-share-address"
          >
            <Share color={colors.productPrimary} />
          </IconButton>
        </Box>
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s" bg="subduedDanger" p="s">
        <AlertFilled width={24} height={24} color={colors.alertDanger} aria-hidden />
        <MarkedText
          variant="label12"
          flex={1}
          i18nKey={warning.key}
          values={warning.values}
          marks={['plain', { color: 'alertDanger' }]}
        />
      </Box>
    </Box>
  );
}
