/*
 * Draws the record of a corrected balance. A card names the currency, gives the reason if there is
 * one and opens a page that explains more; the usual rows for id, status and date follow.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_TOKEN_MIGRATION } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Alert } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { BodyProps } from '../BodyProps';
import { DateRow, Rule, StatusRow, TransactionIdRow } from '../rows';

/** The exchange has corrected a balance, as when a token was replaced by another. */
export function AdjustmentTransactionDetailScreen({ transaction }: BodyProps) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  // Picks both the reason and the page behind the card, so the two match. A language added to the
  // app needs an entry in K_LINK_TOKEN_MIGRATION as well.
  const language = i18n.language;
  // Undefined when the record has no address, no message or no message in this language. The card
  // then leaves the reason out; it does not fall back on another language.
  const reason = transaction.correspondent_address?.adjustment_message?.[language];
  return (
    <>
      <TouchableCard
        accessibilityRole="link"
        alignItems="flex-start"
        m="none"
        my="xs"
        onPress={() => void openWebViewScreen(K_LINK_TOKEN_MIGRATION[language])}
      >
        <Box flexDirection="row" gap="s" flex={1}>
          <Alert width={26} height={26} color={colors.inkPrimary} aria-hidden />
          <Box flex={1} gap="xxxs">
            <Text fontFamily="Inter-SemiBold">
              {t('history.adjustment.entry', { currency: transaction.currency_metadata[0]?.currency })}
            </Text>
            {reason && <Text color="inkSecondary">{reason}</Text>}
            <Text fontFamily="Inter-SemiBold" color="productPrimary">
              {t('history.adjustment.cta')}
            </Text>
          </Box>
        </Box>
      </TouchableCard>
      <Rule />
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <DateRow transaction={transaction} />
    </>
  );
}
