/*
 * Shows a record's id for copying and opens the help page from a button. Before opening, the
 * button leaves the id and the kind of problem in the device's key-value store, because the opener
 * itself takes no arguments. For kinds without an entry in `sources`, it clears both keys instead.
 */
import type { TransactionType } from 'modules/records/public';
import {
  type K_PAGE_SOURCES,
  K_STORAGE_CHATBOT_PAGE_SOURCE,
  K_STORAGE_CHATBOT_TRANSACTION_ID,
  useOpenFaqWebview,
} from 'modules/shared/maintenance/help';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { Box, Button, Text } from 'packages/tessel-ui';

/** What the support chat can help with by itself. */
const sources: Partial<Record<TransactionType, keyof typeof K_PAGE_SOURCES>> = {
  receive: 'CRYPTO_DEPOSIT',
  receive_perps: 'CRYPTO_DEPOSIT',
  receive_pro: 'CRYPTO_DEPOSIT',
  send: 'CRYPTO_WITHDRAWAL',
  send_perps: 'CRYPTO_WITHDRAWAL',
  send_pro: 'CRYPTO_WITHDRAWAL',
  deposit: 'FIAT_DEPOSIT',
  withdraw: 'FIAT_WITHDRAWAL',
  trading: 'TRADING',
  trading_limit_order: 'TRADING',
};

/** For who misses money: the id that support will ask for, and the way there. */
export function HelpCard({ transactionId, type }: { transactionId: string; type: TransactionType }) {
  const { t } = useTranslation();
  const openHelp = useOpenFaqWebview();
  const askForHelp = () => {
    // A `send` gives 'CRYPTO_WITHDRAWAL' and both keys are written. A `stake` has no entry, gives
    // undefined and takes the clearing branch.
    const source = sources[type];
    if (source) {
      // The two keys belong together: they are written or deleted as a pair, so that an id never
      // stands beside the source of another record.
      defaultKVStore.set(K_STORAGE_CHATBOT_TRANSACTION_ID, transactionId);
      defaultKVStore.set(K_STORAGE_CHATBOT_PAGE_SOURCE, source);
    } else {
      // The chat must not take this one for the last.
      defaultKVStore.delete(K_STORAGE_CHATBOT_TRANSACTION_ID);
      defaultKVStore.delete(K_STORAGE_CHATBOT_PAGE_SOURCE);
    }
    // Has to come after the store has been changed, or the page could open with what an earlier
    // record left there.
    openHelp();
  };
  return (
    <>
      <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header" mb="xs">
        {t('history.section_title.help_center')}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="s" p="m">
        <LabelValue label={t('history.detail.label.transaction_id')} value={transactionId} isAbleToCopyValue />
        <Text color="inkSecondary">{t('history.help_center.description')}</Text>
        <Button variant="tertiary" containerProps={{ mt: 's' }} onPress={askForHelp}>
          {t('history.button.help_center')}
        </Button>
      </Box>
    </>
  );
}
