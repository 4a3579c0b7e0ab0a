import { useTranslation } from 'packages/i18n';
import type { TextProps } from 'packages/tessel-ui/Text';
import { K_UNICODE_BULLET, useQueryBalanceObfuscated } from '../amount/balanceHiding';
import { ShrinkingText } from './ShrinkingText';

type Props = Omit<TextProps, 'children'> & {
  text: string;
  /** Shows bullets while the customer hides balances. */
  enableObfuscation?: boolean;
  /** How many bullets. */
  obfuscatedLength?: number;
};

/** A figure on one line, in a font as small as it needs to be. */
export function DynamicFontSizeText({ enableObfuscation = false, ...props }: Props) {
  const { text, obfuscatedLength, ...textProps } = props;
  return enableObfuscation ? <Hideable {...props} /> : <ShrinkingText {...textProps}>{text}</ShrinkingText>;
}

function Hideable({ text, obfuscatedLength = 6, ...props }: Props) {
  // Until the answer is there, nothing must flash up.
  const { data: isHidden = true } = useQueryBalanceObfuscated();
  const { t } = useTranslation();
  if (!isHidden) return <ShrinkingText {...props}>{text}</ShrinkingText>;
  return (
    <ShrinkingText {...props} role="img" accessibilityLabel={t('amount.hidden.label')}>
      {K_UNICODE_BULLET.repeat(obfuscatedLength)}
    </ShrinkingText>
  );
}
