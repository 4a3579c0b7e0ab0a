/*
 * Draws one large balance in one of two ways. A missing or hidden amount goes to BalanceText; a
 * known and visible one is split into a small unit and a large figure.
 */
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { Text } from 'packages/tessel-ui';
import { BalanceText, type BalanceTextProps } from './BalanceText';

const line = { lineHeight: 42 };

/** The amount that a page is opened for, "Rp 128.450.320", with its unit a step back. Hides as all balances do. */
export function LeadingFigure({ children, ...props }: BalanceTextProps & { children?: string }) {
  const { isObfuscated } = useBalanceObfuscation();
  if (children === undefined || isObfuscated) {
    return (
      <BalanceText
        enableObfuscation
        variant={children === undefined && props.isError ? 'label16' : 'h36'}
        {...props}
        css={line}
      >
        {children}
      </BalanceText>
    );
  }
  // One past the first space: "Rp 128.450.320" gives 3 and splits into "Rp " and "128.450.320".
  // Without a space indexOf gives -1, so this is 0 and the whole text is drawn large.
  const unitEnd = children.indexOf(' ') + 1;
  const { isError, ...textProps } = props;
  return (
    <ShrinkingText variant="h36" {...textProps} css={line}>
      <Text fontSize={21} color="inkTertiary">
        {children.slice(0, unitEnd)}
      </Text>
      {children.slice(unitEnd)}
    </ShrinkingText>
  );
}
