/*
 * Shows the chosen kind of transaction as a pill and opens a bottom sheet to choose another. The
 * choice itself lives with the caller: it comes in as `value`, goes through the pill into the
 * sheet's options, and a press there travels back out through onChange. One table of options feeds
 * both the sheet and the type of the value, so a new kind is added there.
 */
import { HistoryTransactionType } from 'modules/web3-wallet/core/public';
import { FilterPill } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, RadioButton, Text } from 'packages/tessel-ui';

// The keys hold invisible spaces.
const keyOf = (name: string) => `wallet.\u200bweb3\u200b.\u200btransactions.bottom_sheet.${name}`;
const { all, send, receive, swap, contract_call } = HistoryTransactionType;

/**
 * The texts are translation keys, put into words only at render, and the sheet lists them in this
 * order. `as const` keeps each value literal for TransactionTypeOption.
 */
export const K_TRANSACTION_TYPE_OPTIONS = [
  { text: keyOf('all'), value: all },
  { text: keyOf('send'), value: send },
  { text: keyOf('receive'), value: receive },
  { text: keyOf('swap'), value: swap },
  { text: keyOf('contract_interaction'), value: contract_call },
] as const;
export type TransactionTypeOption = (typeof K_TRANSACTION_TYPE_OPTIONS)[number];

type Props = { value: TransactionTypeOption; onChange: (option: TransactionTypeOption) => void };

/** Says which kind of transactions a list is narrowed to, and changes it. */
export function FilterTransactionType({ value, onChange }: Props) {
  const { t } = useTranslation();
  const choose = () =>
    void BottomSheetService.show({
      title: t('wallet.\u200bweb3\u200b.\u200btransaction.bottom_sheet.title'),
      renderContent: ({ close }) => (
        <Options
          value={value}
          onChange={(option) => {
            // Runs for the option that is already checked too, so onChange may bring the same
            // value again.
            onChange(option);
            close();
          }}
        />
      ),
    });
  return (
    <FilterPill onPress={choose} testID="select-transaction-type-filter">
      <Text variant="label14">{t(value.text)}</Text>
    </FilterPill>
  );
}

function Options({ value: chosen, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      {K_TRANSACTION_TYPE_OPTIONS.map((option) => (
        <RadioButton.Item
          key={option.value}
          status={option.value === chosen.value ? 'CHECKED' : 'UNCHECKED'}
          onPress={() => onChange(option)}
          testID={option.value === all ? 'select-all-transaction' : `select-${option.value}`}
        >
          <Text fontFamily={option.value === chosen.value ? 'Inter-SemiBold' : 'Inter-Regular'}>{t(option.text)}</Text>
        </RadioButton.Item>
      ))}
    </Box>
  );
}
