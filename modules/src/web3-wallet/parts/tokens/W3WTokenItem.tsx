import { BalanceText, formatRupiah } from 'modules/coins/public';
import { type ListedToken, shownBalance, tokenValue } from 'modules/web3-wallet/core/public';
import translations, { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import type { Decimal } from 'packages/utils/bn';
import { formatCryptoAmount } from 'packages/utils/formatAmount';
import { memo } from 'react';
import { shallow } from 'zustand/shallow';
import { TokenItemCard } from './TokenItemCard';

/** A token that rests can't be opened; says so in place of what the press would have done. */
const tellResting = () =>
  SnackbarService.show({
    description: translations.t('web3.receive.token_unavailable.snackbar'),
    actionText: translations.t('web3.receive.token_unavailable.snackbar.button'),
  });

type AmountsProps = { balance: Decimal; symbol: string; value?: Decimal; canHide: boolean };

/** How much there is, and what it is worth if anybody trades it: for the end of a row. */
export const amountsOf = ({ balance, symbol, value, canHide }: AmountsProps, language: string) => ({
  value: (
    <BalanceText
      variant="label14"
      fontFamily="Inter-SemiBold"
      textAlign="right"
      maxWidth="100%"
      enableObfuscation={canHide}
      testID="lbl-token-balance"
    >
      {`${symbol} ${formatCryptoAmount(balance.toFixed(), language)}`}
    </BalanceText>
  ),
  supportingValue: value && (
    <BalanceText
      variant="label12"
      color="inkTertiary"
      textAlign="right"
      maxWidth="100%"
      mt={2}
      enableObfuscation={canHide}
      testID="lbl-token-value"
    >
      {formatRupiah(value)}
    </BalanceText>
  ),
});

type Props = {
  item: ListedToken;
  onPress?: (token: ListedToken) => void;
  /** The address of its contract in place of its network. */
  showAddress?: boolean;
  /** Below a row that shows the token's own logo, its network is all that is new. */
  isNetworkOnly?: boolean;
  /** For what the customer owns: bullets while they hide balances. */
  enableObfuscation?: boolean;
};

/** Compares by members: the server's next answer is a new object with the same values. */
const isSame = ({ item, ...props }: Props, { item: next, ...nextProps }: Props) =>
  shallow(item, next) && shallow(props, nextProps);

/** A token of the wallet, with what there is of it. */
export const W3WTokenItem = memo(function W3WTokenItem({
  item,
  onPress,
  showAddress = false,
  isNetworkOnly = false,
  enableObfuscation = false,
}: Props) {
  const { t, i18n } = useTranslation();
  const { symbol, name, image_url, contract_address, blockchain, price, is_maintenance } = item;
  const place = showAddress
    ? contract_address && truncateAddress(contract_address)
    : t('wallet.web3.token_network.label', { blockchain_name: blockchain.name });
  const hasPrice = price !== undefined && Number(price) !== 0;
  return (
    <TokenItemCard
      tokenImageUrl={image_url}
      networkImageUrl={blockchain.image_url}
      isTokenHidden={isNetworkOnly}
      title={name ?? symbol}
      description={[place, is_maintenance && 'Maintenance'].filter(Boolean).join(' • ')}
      // Nobody may overlook that a token rests.
      descriptionStyle={is_maintenance ? { numberOfLines: 2 } : undefined}
      {...amountsOf(
        {
          balance: shownBalance(item),
          symbol,
          value: hasPrice ? tokenValue(item) : undefined,
          canHide: enableObfuscation,
        },
        i18n.language,
      )}
      onPress={onPress && (() => (is_maintenance ? tellResting() : onPress(item)))}
      testId={{
        card: 'lbl-token-item',
        description: 'lbl-network-name',
        icon: `lbl-${symbol}-${blockchain.name}`,
        title: 'lbl-token-name',
      }}
    />
  );
}, isSame);
