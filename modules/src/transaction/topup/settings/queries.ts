import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { amount, maybe, number, text } from 'packages/network/form';
import { readDecimalText } from 'packages/utils/readAmount';

const setting = {
  bankId: text,
  order: maybe(number),
  depositInstructionUrl_EN: maybe(text),
  depositInstructionUrl_ID: maybe(text),
};

/** The order of e-wallets, and where each says how to pay. */
export function useQueryEWalletSettings() {
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_E_WALLET_SETTING_QUERY_KEY, language],
    queryFn: () => contentList('e-wallet-settings', setting),
    meta: { persist: [setting] },
  });
}

export function useQueryEWalletSetting(bankId: string) {
  const query = useQueryEWalletSettings();
  return { ...query, data: query.data?.find((entry) => entry.bankId === bankId) };
}

const STANDARD = '50000';

/** The least that a bank's deposits must be, in rupiah. A standard holds as long as nothing else is known. */
export function useQueryMinimumDeposit(bankId: string): string {
  const { data: rows = [] } = useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_MINIMUM_DEPOSIT_QUERY_KEY],
    queryFn: () => contentList('minimum-deposit-amounts', { bankId: text, amount }),
  });
  const amountOf = (name: string) => {
    const least = rows.find((row) => row.bankId === name)?.amount;
    return readDecimalText(least)?.gt(0) ? least : undefined;
  };
  // The table has upper-case names, whatever form the caller's has.
  return amountOf(bankId.toUpperCase()) ?? amountOf('default') ?? STANDARD;
}
