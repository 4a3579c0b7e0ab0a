import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { useTranslation } from 'packages/i18n';
import { Text, useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

export type BalanceTextProps = Omit<TextProps, 'children'> & {
  /** Says that there is no amount because it couldn't be loaded: `hasNoAnswer(query)`. */
  isError?: boolean;
  /** For everything that tells what the customer owns: bullets while they hide balances. */
  enableObfuscation?: boolean;
  /** How many bullets. */
  obfuscatedLength?: number;
};

/** An amount on one line, in a list or beside others. As long as it is undefined, a shape stands for it, or a text that it can't be loaded. */
export function BalanceText({ children, isError = false, ...props }: BalanceTextProps & { children?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  if (children !== undefined) return <DynamicFontSizeText {...props} text={children} />;
  const { enableObfuscation, obfuscatedLength, ...textProps } = props;
  if (isError) return <Text {...textProps}>{t('general.error.failed_to_load_balance')}</Text>;
  return (
    <Text {...textProps}>
      {/* To the eye a shape of the size of the figure; whoever hears the page hears the words. */}
      <Text style={{ color: 'transparent', backgroundColor: colors.canvasSecondary, borderRadius: 4 }}>
        {t('loading.general')}
      </Text>
    </Text>
  );
}
