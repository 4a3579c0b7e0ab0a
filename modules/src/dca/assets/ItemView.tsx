/*
 * Draws the row of one coin, with a checkbox where several can be ticked and without one where a
 * press is the choice. It keeps no state: checked and isDisabled come from the page, and presses
 * go back through onPress. The checkbox inside only shows the state; it takes no touches or tab
 * stop and is hidden from screen readers, so the row isn't met twice.
 */
import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { Box, Cell, Checkbox, CheckboxState } from 'packages/tessel-ui';

type Props = {
  wallet: SupportedCurrency;
  onPress: () => void;
  /** One of several to tick; a page opens otherwise. */
  isCheckBox?: boolean;
  checked?: boolean;
  isDisabled?: boolean;
  checkboxTestId?: string;
};

/** A coin to choose. The whole row takes the press, and is the checkbox to a screen reader. */
export function ItemView({ wallet, onPress, isCheckBox, checked = false, isDisabled, checkboxTestId }: Props) {
  const { name, currencyGroup, wallets } = wallet;
  // The symbol of the first wallet, or the currency code if there is no wallet or it has no
  // symbol.
  const symbol = wallets?.[0]?.tokenSymbol ?? currencyGroup;
  return (
    <Cell
      icon={<WalletLogo wallet={wallet} />}
      title={name}
      description={symbol}
      onPress={onPress}
      disabled={isDisabled}
      opacity={isDisabled ? 0.6 : 1}
      {...(isCheckBox && {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked, disabled: isDisabled },
      })}
      decoration={{
        variant: 'icon-button',
        iconButton: isCheckBox && (
          <Box aria-hidden pointerEvents="none" testID={checkboxTestId}>
            <Checkbox
              size={20}
              state={checked ? CheckboxState.CHECKED : CheckboxState.OFF}
              disabled={isDisabled}
              tabIndex={-1}
            />
          </Box>
        ),
      }}
      testIDProps={{ title: `lbl-${name}`, description: `lbl-${symbol}` }}
    />
  );
}
