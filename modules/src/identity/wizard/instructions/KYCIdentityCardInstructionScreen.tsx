/*
 * Fills InstructionPage with the texts and examples for photographing the paper itself, using the
 * paper type and callback from the route parameters.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PaperExamples } from '../../ekyc/photos/PhotoExample';
import { isPurseCard, usePaperWord } from '../../usePaperWord';
import { InstructionPage } from './InstructionPage';

/** How to photograph the identity card or passport. */
export default function KYCIdentityCardInstructionScreen() {
  const { t, route } = useCommonProps<'KYCIdentityCardInstructionScreen'>();
  const { onSubmit, identity_type } = route.params;
  // The translated word goes into the sentences only. For a passport it differs from language to
  // language, so isPurseCard below is given the raw identity_type.
  const paper = { identity_type: usePaperWord()(identity_type) };
  return (
    <InstructionPage
      header={t('kyc.onboarding.header', paper)}
      title={t('kyc.onboarding.title', paper)}
      examples={<PaperExamples isCard={isPurseCard(identity_type)} />}
      points={['firstpoint', 'secondpoint', 'thirdpoint'].map((point) => t(`kyc.onboarding.identity.${point}`, paper))}
      cta={t('kyc.onboarding.identity.button', paper)}
      onSubmit={onSubmit}
    />
  );
}
