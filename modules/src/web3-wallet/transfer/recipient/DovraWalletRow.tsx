/*
 * Shows the customer's wallet at the exchange as one recipient, with a help button beside it that
 * opens an explanation in a bottom sheet. The text of the row goes by isClosed first and by wallet
 * second, while what a tap does is left to the caller. The help button is a sibling of the row and
 * not part of it, so asking for help does not choose the wallet.
 */
import { DovraTile, RecipientRow } from 'modules/contacts/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, IconButton, useTheme } from 'packages/tessel-ui';

type Props = {
  /** The customer's username. */
  name?: string;
  /** "PRO" or "RETAIL": which of their wallets at the exchange gets it. */
  wallet?: string;
  /** Nothing can be sent there for the moment. */
  isClosed?: boolean;
  /**
   * Handed to the row even when isClosed is set: the recipient page uses that to answer a tap with
   * the reason why nothing can be sent.
   */
  onPress?: () => void;
};

/** The customer's own wallet at the exchange as a recipient. */
export function DovraWalletRow({ name, wallet, isClosed = false, onPress }: Props) {
  // 'PRO' is shown as 'Dovra Pro'; 'RETAIL', a missing wallet or any other value is shown as
  // 'Dovra'. An empty name becomes '-', just as a missing one does.
  const { t } = useTranslation();
  const { colors } = useTheme();
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('web3.send.receiving_wallet.tooltip.title')}
          text={t('web3.send.receiving_wallet.tooltip.desc')}
        >
          <Button onPress={close} testID="btn-ok">
            {t('general.cta.ok')}
          </Button>
        </SheetMessage>
      ),
    });
  return (
    <Box flexDirection="row" alignItems="center" pr="xs">
      <Box flex={1}>
        <RecipientRow
          avatar={<DovraTile />}
          name={name || '-'}
          detail={
            isClosed
              ? t('web3.send.my_address.snackbar.error')
              : t('web3.send.my_address.section_title.sub', { wallet: wallet === 'PRO' ? 'Dovra Pro' : 'Dovra' })
          }
          onPress={onPress}
          suffixTestID="own-wallet"
          testID="btn-own-wallet"
        />
      </Box>
      <IconButton
        variant="icon-20"
        onPress={explain}
        accessibilityLabel={t('web3.send.receiving_wallet.tooltip.title')}
        testID="btn-receiving-wallet-info"
      >
        <HelpOutline width={20} height={20} color={colors.inkTertiary} />
      </IconButton>
    </Box>
  );
}
