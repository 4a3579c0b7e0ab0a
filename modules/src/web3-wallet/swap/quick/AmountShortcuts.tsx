/*
 * Draws one row of equally wide buttons: the given amounts in their order, then one for the
 * maximum. It keeps no state and doesn't parse: a press hands the label's own text back, so the
 * caller must turn it into its own form.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';

type Props = {
  amounts: string[];
  isDisabled: boolean;
  onSelect: (amount: string) => void;
  onSelectMax: () => void;
};

/** Amounts to choose by one press, and all that there is. */
export function AmountShortcuts({ amounts, isDisabled, onSelect, onSelectMax }: Props) {
  const { t } = useTranslation();
  // The maximum comes last, so after four amounts its testID is btn-amount-preset-4. The place is
  // also the key, which lets equal amounts stand side by side.
  const choices = [
    ...amounts.map((amount) => ({ label: amount, choose: () => onSelect(amount) })),
    { label: t('web3.swap.home.max_value.label'), choose: onSelectMax },
  ];
  return (
    <Box flexDirection="row" gap="xs">
      {choices.map(({ label, choose }, place) => (
        <TouchableHighlight
          key={place}
          containerProps={{ flex: 1 }}
          alignItems="center"
          borderRadius="xxl"
          px="xxxs"
          py="xs"
          bg="canvasSecondary"
          hitSlop={{ top: 6, bottom: 6 }}
          disabled={isDisabled}
          onPress={choose}
          testID={`btn-amount-preset-${place}`}
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" numberOfLines={1}>
            {label}
          </Text>
        </TouchableHighlight>
      ))}
    </Box>
  );
}
