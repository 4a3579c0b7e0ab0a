import { type SupportedCurrency, WalletLogoV2 } from 'modules/coins/public';
import { Cell } from 'packages/tessel-ui';
import { memo } from 'react';

type Props = {
  /** Nothing is drawn for a currency that the exchange does not list. */
  wallet: SupportedCurrency | undefined;
  buttonType: 'add' | 'remove';
  onButtonPress: (currencyGroup: string) => void;
  /** Shows the handle by which the row can be moved. */
  canMove?: boolean;
};

/** A currency that the customer adds to a list of theirs, or takes off it. */
export const SortingWalletItem = memo(function SortingWalletItem({
  wallet,
  buttonType,
  onButtonPress,
  canMove = false,
}: Props) {
  if (!wallet) return null;
  const { currencyGroup, name, logo, color } = wallet;
  const press = () => onButtonPress(currencyGroup);
  return (
    <Cell
      icon={<WalletLogoV2 data={{ logo, color, currency_group: currencyGroup }} />}
      title={name}
      description={currencyGroup}
      decoration={{ variant: `edit-${buttonType}`, onPress: press, canMove }}
      onPress={press}
      testIDProps={{
        title: `lbl-${name}`,
        description: `lbl-${currencyGroup}`,
        decoration: buttonType === 'add' ? 'btn-add' : 'btn-delete',
      }}
    />
  );
});
