/*
 * Looks at the clipboard when mounted and again when `whenCopied` calls, and shows a card only
 * while the text there passes `isContractAddress`. A press gives the trimmed address to `onPaste`
 * and then logs the event with the name of the screen, but not the address.
 */
import { isContractAddress } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { readCopied, whenCopied } from 'packages/platform/clipboard';
import { Box, Cell, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useState } from 'react';

const K_TRACKING_DOVRA_PASTE_CONTRACT_ADDRESS_FROM_CLIPBOARD = 'Paste Contract Address from Clipboard';

type Props = {
  onPaste: (address: string) => void;
  /** For the analytics. */
  screenName: string;
};

/** Offers the address of a contract that somebody has just copied. Whatever else is on the clipboard is nobody's business. */
export function PasteFromClipboardCard({ onPaste, screenName }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    const look = async () => {
      const text = await readCopied();
      // Undefined leaves the present offer as it is, while any other text that isn't an address
      // takes it away: copying "hello" after an address hides the card.
      if (text !== undefined) setAddress(isContractAddress(text) ? text.trim() : undefined);
    };
    // What was copied before the mount needs this first look.
    void look();
    // What `whenCopied` returns becomes the effect's cleanup, which React runs on unmount.
    return whenCopied(look);
  }, []);
  if (!address) return null;
  return (
    <Cell
      borderBottomWidth={0}
      icon={
        <Box width={32} height={32} alignItems="center" justifyContent="center" borderRadius="xs" bg="subduedProduct">
          <Copy width={20} height={20} color={colors.productPrimary} aria-hidden />
        </Box>
      }
      title={t('web3.swap.paste_clipboard')}
      description={address}
      descriptionStyle={{ numberOfLines: 2 }}
      onPress={() => {
        onPaste(address);
        logEvent(K_TRACKING_DOVRA_PASTE_CONTRACT_ADDRESS_FROM_CLIPBOARD, { screenName });
      }}
      testIDProps={{ cell: 'btn-paste-address' }}
    />
  );
}
