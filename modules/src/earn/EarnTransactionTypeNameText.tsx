/*
 * Turns the type of an earn transaction into its translated name and renders it with whatever text
 * props the caller gives.
 */
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

/**
 * Partial makes the lookup's result possibly undefined, so a type that isn't listed must be
 * reckoned with.
 */
const texts: Partial<Record<string, string>> = {
  earn_deposit: 'history.flexi_earn_topup.entry',
  earn_interest: 'earn.flexi.history.earn_yield',
  earn_withdraw: 'history.flexi_earn_wd.entry',
  locked_earn_deposit: 'history.locked_earn_topup.entry',
  locked_earn_disburse: 'history.locked_earn.disbursement.entry',
  locked_earn_interest: 'history.lockedearn_interest.entry',
};

type Props = Omit<TextProps, 'children'> & { type: string; currencyGroup?: string };

/** What a movement of earn is called, as a history tells it. */
export function EarnTransactionTypeNameText({ type, currencyGroup: currency, ...props }: Props) {
  const { t } = useTranslation();
  const text = texts[type];
  // An unlisted type leaves the text empty instead of showing a raw key. The translations know the
  // asset as "currency", hence the renaming above.
  return <Text {...props}>{text && t(text, { currency })}</Text>;
}
