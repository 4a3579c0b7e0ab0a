/*
 * Asks in a bottom sheet which kind of contact is to be added. `askContactType` opens the sheet
 * and hands its `answer` callback to `ContactTypes`, whose two cells each call it with their type.
 * Callers get that type from the promise and must handle an empty result as well.
 */
import { useTranslation } from 'packages/i18n';
import { DovraIconV2, Send } from 'packages/icons';
import { BottomSheetService, Box, Cell, Text, useTheme } from 'packages/tessel-ui';

/** Another customer, or an address outside of the exchange. */
type ContactType = 'username' | 'address';

/** Fulfilled once the sheet has gone; with nothing when it was only put away. */
export const askContactType = () =>
  BottomSheetService.ask<ContactType>({ renderContent: ({ answer }) => <ContactTypes onSelect={answer} /> });

/**
 * Knows nothing of the sheet around it: a press only reports the type, and closing is left to the
 * service behind `onSelect`.
 */
function ContactTypes({ onSelect }: { onSelect: (type: ContactType) => void }) {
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
        onPress={() => onSelect('username')}
        testIDProps={{ cell: 'btn-dovra-address' }}
      />
      <Cell
        icon={<Send width={24} height={24} color={colors.inkPrimary} />}
        title={t('addressbook.popup.new_address.other_wallet')}
        decoration={{ variant: 'icon-button' }}
        onPress={() => onSelect('address')}
        testIDProps={{ cell: 'btn-other-wallet' }}
      />
    </Box>
  );
}
