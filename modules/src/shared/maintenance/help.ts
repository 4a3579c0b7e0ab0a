import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { customerKey } from 'packages/storage';
import { useCallback } from 'react';

/** Which area asks for help. */
export const UserFlow = { PRO: 'pro', RETAIL: 'retail' } as const;
export type UserFlow = (typeof UserFlow)[keyof typeof UserFlow];

/** The page that a customer asks from, as the support chat names it. */
export const K_PAGE_SOURCES = {
  CRYPTO_DEPOSIT: 'Crypto Deposit',
  CRYPTO_WITHDRAWAL: 'Crypto Withdrawal',
  FIAT_DEPOSIT: 'Fiat Deposit',
  FIAT_WITHDRAWAL: 'Fiat Withdrawal',
  TRADING: 'Trading',
} as const;

export const K_TRANSACTION_JOURNEY_SLUGS = {
  CRYPTO_DEPOSIT: 'crypto-deposit',
  CRYPTO_WITHDRAWAL: 'crypto-withdrawal',
  FIAT_DEPOSIT: 'fiat-deposit',
  FIAT_WITHDRAWAL: 'fiat-withdrawal',
  TRADING: 'trading',
} as const;

/** The chat's answer to a problem with one transaction; the name is the chat's own. */
export const K_JOURNEY_SLUG_TRANSACTION = 'nf-direct-problem_assugg';

export const K_STORAGE_CHATBOT_PAGE_SOURCE = customerKey('chatbot_page_source');
export const K_STORAGE_CHATBOT_TRANSACTION_ID = customerKey('chatbot_transaction_id');

/** Opens the help pages of an area in the customer's language. */
export function useOpenFaqWebview(flow: UserFlow = UserFlow.RETAIL) {
  const { i18n } = useTranslation();
  const { language } = i18n;
  return useCallback(() => {
    const path = `${language === 'en' ? 'en/' : ''}faq${flow === UserFlow.PRO ? '/menu/pro' : ''}`;
    void openWebViewScreen(`${K_LINK_WEB}/${path}?source=${flow}`);
  }, [flow, language]);
}
