/*
 * Asks for a calculation on a sample amount and shows only the percentage from the answer, next to
 * the e-wallet's name.
 */
import { Section } from 'packages/components/states/Section';
import { Box, MarkedText } from 'packages/tessel-ui';
import { getNameByEWalletType, K_EWALLET_TYPE_JENIUS_PAY } from '../../channels/channels';
import { useQueryTopupEWalletCalculate } from '../queries';

/** What share of a deposit the e-wallet keeps, whatever is typed. */
export function DepositServiceFee({ type }: { type: string }) {
  // The question needs some amount, so a fixed one is sent. Typing in the form therefore neither
  // changes this line nor asks anew.
  const amount = type === K_EWALLET_TYPE_JENIUS_PAY ? '50000' : '100000';
  const calculation = useQueryTopupEWalletCalculate({ amount, type });
  return (
    <Box py="m" borderBottomWidth={1} borderColor="outline">
      <Section of={calculation}>
        {({ percentage }) => (
          <MarkedText
            variant="label14"
            color="inkSecondary"
            i18nKey="deposit.label.adminfee"
            values={{ 'amount%': percentage, 'e-wallet': getNameByEWalletType(type) }}
            marks={['plain', 'strong']}
          />
        )}
      </Section>
    </Box>
  );
}
