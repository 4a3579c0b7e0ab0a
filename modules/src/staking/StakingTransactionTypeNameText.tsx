/*
 * Turns a movement's type into its translated name with the currency in it.
 */
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

type Props = Omit<TextProps, 'children'> & { type: string; currency: string };

/** What a movement of staking is called, as a history tells it. */
export function StakingTransactionTypeNameText({ type, currency, ...props }: Props) {
  const { t } = useTranslation();
  const texts: Partial<Record<string, string>> = {
    stake: `${t('staking.history.staking')} (${currency})`,
    unstake: `${t('staking.history.unstaking')} (${currency})`,
    staking_interest: t('history.staking_interest', { currency }),
  };
  // A type outside the three keys yields undefined, so the text stays empty rather than showing a
  // raw code.
  return <Text {...props}>{texts[type]}</Text>;
}
