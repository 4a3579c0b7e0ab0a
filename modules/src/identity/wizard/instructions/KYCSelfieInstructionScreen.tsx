/*
 * Fills InstructionPage with the texts and examples for a selfie with the paper, using the paper
 * type and callback from the route parameters.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SelfieExamples } from '../../ekyc/photos/PhotoExample';
import { isPurseCard, usePaperWord } from '../../usePaperWord';
import { InstructionPage } from './InstructionPage';

/**
 * The ends of the translation keys, in the order shown: firstpoint becomes
 * kyc.onboarding.selfie.firstpoint.
 */
const points = ['firstpoint', 'secondpoint', 'thirdpoint', 'fourthpoint'];

/** How to photograph oneself with the identity card or passport. */
export default function KYCSelfieInstructionScreen() {
  const { t, route } = useCommonProps<'KYCSelfieInstructionScreen'>();
  const { onSubmit, identity_type } = route.params;
  // usePaperWord is a hook that returns a function, hence the two calls in a row; KTP stays as it
  // is.
  const paper = { identity_type: usePaperWord()(identity_type) };
  return (
    <InstructionPage
      header={t('kyc.header.verification')}
      title={t('kyc.onboarding.selfie.title', paper)}
      examples={<SelfieExamples isCard={isPurseCard(identity_type)} />}
      points={points.map((point) => t(`kyc.onboarding.selfie.${point}`, paper))}
      cta={t('kyc.onboarding.selfie.button', paper)}
      onSubmit={onSubmit}
    />
  );
}
