import type { TextProps } from 'packages/tessel-ui/Text';
import { K_UNICODE_BULLET, useQueryBalanceObfuscated } from '../amount/balanceHiding';
import { ShrinkingText } from './ShrinkingText';

type Props = TextProps & {
  text: string;
  /** Shows bullets while the customer hides balances. */
  enableObfuscation?: boolean;
};

const HIDDEN = K_UNICODE_BULLET.repeat(6);

/** A figure on one line, in a font as small as it needs to be. */
export function DynamicFontSizeText({ text, enableObfuscation = false, ...props }: Props) {
  return enableObfuscation ? <Hideable {...props} text={text} /> : <ShrinkingText {...props}>{text}</ShrinkingText>;
}

function Hideable({ text, ...props }: Props) {
  // Until the answer is there, nothing must flash up.
  const { data: isHidden = true } = useQueryBalanceObfuscated();
  return <ShrinkingText {...props}>{isHidden ? HIDDEN : text}</ShrinkingText>;
}
