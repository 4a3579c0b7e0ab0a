import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

export type BalanceTextProps = Omit<TextProps, 'children'> & {
  /** Says that there is no amount because it couldn't be loaded: `hasNoAnswer(query)`. */
  isError?: boolean;
  /** For everything that tells what the customer owns: bullets while they hide balances. */
  enableObfuscation?: boolean;
  /** How many bullets. */
  obfuscatedLength?: number;
};

/** An amount on one line, in a list or beside others. As long as it is undefined, the text says so in place of a figure. */
export function BalanceText({ children, isError = false, ...props }: BalanceTextProps & { children?: string }) {
  const { t } = useTranslation();
  if (children !== undefined) return <DynamicFontSizeText {...props} text={children} />;
  const { enableObfuscation, obfuscatedLength, ...textProps } = props;
  return <Text {...textProps}>{t(isError ? 'general.error.failed_to_load_balance' : 'loading.general')}</Text>;
}
