/*
 * Fills the shared payment instructions with the texts for Jenius Pay. The route's params are the
 * payment itself, and its `total_amount` is shown as what arrives, with no fee taken off here.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { readDecimalText } from 'packages/utils/readAmount';
import { K_EWALLET_TYPE_JENIUS_PAY } from '../../channels/channels';
import { useGoHome } from '../../outcome/useGoHome';
import { PaymentInstructions } from './PaymentInstructions';

export default function TopupInstructionJeniusPayScreen() {
  const { params } = useCommonProps<'TopupInstructionJeniusPayScreen'>().route;
  // A retry needs the logo handed on, since the first screen gets it through its params.
  const giveWay = useGiveWay();
  return (
    <PaymentInstructions
      payment={params}
      title="deposit.jenius.continue.title"
      desc="deposit.jenius.continue.desc"
      total={readDecimalText(params.result.total_amount)}
      onRetry={() => giveWay('TopupViaJeniusScreen', { logoUrl: params.logoUrl, type: K_EWALLET_TYPE_JENIUS_PAY })}
      goHome={useGoHome({ isRetail: true })}
    />
  );
}
