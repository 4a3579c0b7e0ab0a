/*
 * Lists the e-wallets, with those the customer already has marked, and adds the chosen one once a
 * sheet has been confirmed. Nothing is typed: the number is the user's phone number and the name
 * comes from the identity. Logging in and the identity check both come before the sheet.
 */
import { formatIncompletePhoneNumber } from 'libphonenumber-js/min';
import { useKYCActions, useKYCGuard } from 'modules/identity/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import type { Bank } from '../api';
import { filterNotRejectedBanks, useQueryEWallets, useQueryUserEWallets } from '../queries';
import type { WayBack } from '../routes';
import { BankList } from './BankList';
import { useAddAccount } from './useAddAccount';

/** An e-wallet account is the customer's own phone number there. */
export function EWalletTab({ back }: { back: WayBack }) {
  const { t } = useTranslation();
  const eWallets = useQueryEWallets();
  const { data: own = [] } = useQueryUserEWallets();
  const { isLoggedIn, user, data: identity, checkKYCStatus } = useKYCGuard();
  const { handleKYCStatus } = useKYCActions();
  const add = useAddAccount(back);
  // An account that filterNotRejectedBanks leaves out doesn't count as added, so its e-wallet can
  // be chosen again. While the customer's own accounts are loading, none is marked.
  const added = filterNotRejectedBanks(own).map(({ bank_id }) => bank_id);
  // The plus sign is put in front only to format the number for the sheet; the account is added
  // without it.
  const phoneNumber = user?.phone_number ?? '';

  const choose = async (bank: Bank) => {
    // Without a user there is no phone number to add, so registering comes first.
    if (!isLoggedIn) return void navigationService.push('RegisterScreen');
    const check = await checkKYCStatus();
    if (!check.canProceed) return handleKYCStatus(check);
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('withdraw.add_ewallet.confirmation.title', {
            ewallet: bank.name,
            phone_number: formatIncompletePhoneNumber(`+${phoneNumber}`, 'ID'),
          })}
          text={t('withdraw.add_ewallet.confirmation.desc')}
        >
          <Button
            onPress={() => {
              close();
              // The same two keys as in AddUserBankConfirmationScreen, but with no field to type a
              // name that is missing.
              const fullname = identity?.fullname ?? identity?.full_name ?? '';
              void add({ accountNumber: phoneNumber, bankId: bank.bank_id, fullname });
            }}
          >
            {t('withdraw.add_ewallet.confirmation.cta1')}
          </Button>
          <Button variant="tertiary" onPress={close}>
            {t('withdraw.add_ewallet.confirmation.cta2')}
          </Button>
        </SheetMessage>
      ),
    });
  };
  // The mark is set on copies, so the entries held by the query stay as they are. Without data the
  // list stays undefined, and BankList goes on showing that it loads.
  return (
    <BankList
      of={{
        ...eWallets,
        data: eWallets.data?.map((one) => ({ ...one, isAlreadyAdded: added.includes(one.bank_id) })),
      }}
      placeholder={t('withdraw.add_destination.ewallet.search')}
      emptyText={t('e_wallet.not_found.label')}
      searchTestID="input-search-ewallet-name"
      onItemPress={(bank) => void choose(bank)}
    />
  );
}
