/*
 * Fills the shared payment instructions with the texts for OVO. Unlike the Jenius Pay screen, it
 * takes the fee off `total_amount` to get what arrives.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { readDecimalText } from 'packages/utils/readAmount';
import { K_EWALLET_TYPE_OVO } from '../../channels/channels';
import { useGoHome } from '../../outcome/useGoHome';
import { PaymentInstructions } from './PaymentInstructions';

export default function TopupViaOVOInstructionScreen() {
  const { params } = useCommonProps<'TopupViaOVOInstructionScreen'>().route;
  const giveWay = useGiveWay();
  // With a total of 101000 and a fee of 1000, 100000 arrives. A missing fee takes off nothing;
  // without a total there is no sum, and its row is left out.
  const { total_amount, fee } = params.result;
  return (
    <PaymentInstructions
      payment={params}
      title="ovo_deposit.section_title.continue_in_ovo"
      desc="ovo_deposit.label.help_text"
      // OVO names what it takes from the customer.
      total={readDecimalText(total_amount)?.minus(readDecimalText(fee?.amount) ?? 0)}
      onRetry={() => giveWay('TopupViaEWalletScreen', { type: K_EWALLET_TYPE_OVO })}
      goHome={useGoHome()}
    />
  );
}
