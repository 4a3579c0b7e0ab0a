/*
 * Lists the banks and leads from the chosen one to the screen that asks for the account number, if
 * the identity check lets the customer proceed.
 */
import { useKYCActions, useKYCGuard } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { Bank } from '../api';
import { useQueryBanks } from '../queries';
import type { WayBack } from '../routes';
import { BankList } from './BankList';

export function BankTab({ back }: { back: WayBack }) {
  const { t } = useTranslation();
  const { isLoggedIn, checkKYCStatus } = useKYCGuard();
  const { handleKYCStatus } = useKYCActions();
  const choose = async (bank: Bank) => {
    // Somebody who isn't logged in skips the check and goes on, unlike in EWalletTab, which needs
    // the phone number of a user.
    const check = isLoggedIn ? await checkKYCStatus() : { canProceed: true };
    if (!check.canProceed) return handleKYCStatus(check);
    void navigationService.push('AddUserBankConfirmationScreen', { bank, ...back });
  };
  return (
    <BankList
      of={useQueryBanks()}
      placeholder={t('withdraw.add_destination.bank.search')}
      emptyText={t('bank_account.label.bank_not_found')}
      searchTestID="input-search-bank-name"
      onItemPress={(bank) => void choose(bank)}
    />
  );
}
