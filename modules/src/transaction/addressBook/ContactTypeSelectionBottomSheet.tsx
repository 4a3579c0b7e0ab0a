/*
 * Turns a bottom sheet with two choices into a promise of the chosen kind. A press only stores the
 * choice and closes the sheet; the promise is fulfilled later, when the sheet's cancel callback
 * reads what was stored.
 */
import { K_CONTACT_TYPE_BLOCKCHAIN, K_CONTACT_TYPE_DOVRA } from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { DovraIconV2, Send } from 'packages/icons';
import { BottomSheetService, Box, Cell, Text, useTheme } from 'packages/tessel-ui';

type ContactType = typeof K_CONTACT_TYPE_DOVRA | typeof K_CONTACT_TYPE_BLOCKCHAIN;

/** Fulfilled once the sheet has gone; with nothing when it was only put away. */
export const askContactType = () =>
  new Promise<ContactType | undefined>((resolve) => {
    // Shared by the two callbacks below. It stays undefined until a cell is pressed.
    let chosen: ContactType | undefined;
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <ContactTypeSelectionBottomSheet
          onSelect={(type) => {
            // Stored before the sheet is closed: if the callback ran during `close`, the other
            // order would resolve with undefined.
            chosen = type;
            close();
          }}
        />
      ),
      // The one place that settles the promise, after a choice too, so it relies on this callback
      // also running after `close`.
      onCancelCallback: () => resolve(chosen),
    });
  });

/**
 * Reports the pressed type and leaves it to the caller to close the sheet.
 */
function ContactTypeSelectionBottomSheet({ onSelect }: { onSelect: (type: ContactType) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" mb="s" accessibilityRole="header" testID="lbl-add-new-address">
        {t('settings.addressbook.header_new_address')}
      </Text>
      <Cell
        icon={<DovraIconV2 width={24} height={24} />}
        title={t('addressbook.popup.new_address.dovra_address')}
        decoration={{ variant: 'icon-button' }}
        onPress={() => onSelect(K_CONTACT_TYPE_DOVRA)}
        testIDProps={{ cell: 'btn-dovra-address' }}
      />
      <Cell
        icon={<Send width={24} height={24} color={colors.inkPrimary} />}
        title={t('addressbook.popup.new_address.other_wallet')}
        decoration={{ variant: 'icon-button' }}
        onPress={() => onSelect(K_CONTACT_TYPE_BLOCKCHAIN)}
        testIDProps={{ cell: 'btn-other-wallet' }}
      />
    </Box>
  );
}
