/*
 * Runs the identity check as a row of steps, of which one is on the screen at a time. The pages
 * know nothing of one another: each gets callbacks that set what is now done and call `goTo`,
 * which stores the step and renders again. What is shown is decided by `stepToShow`, from the
 * wished step, the kind of paper and the two done flags together. A renewal passes by the gate and
 * the stored step, and starts at the card photo or at the form.
 */
import { useRoute } from '@react-navigation/native';
import type { RouteParams } from 'packages/navigation';
import { useState } from 'react';
import { K_KYC_RENEWAL_SCOPE_KTP } from '../renewal/renewalRule';
import { VerificationGate } from '../VerificationGate';
import { hasPhoto, isCardSent, readIdentityType } from './draft/draft';
import { EKYCPersonalData } from './form/EKYCPersonalData';
import { EKYCPassportSelfieUpload } from './photos/EKYCPassportSelfieUpload';
import { EKYCPhotoUpload } from './photos/EKYCPhotoUpload';
import { K_KYC_STEPS, type KYCStep, readStep, saveStep, stepToShow } from './steps';
import { EKYCTnCAndLiveness } from './submission/EKYCTnCAndLiveness';
import { EKYCIdentityTypeSelection } from './type/EKYCIdentityTypeSelection';

/** Proves who the customer is, or brings what the exchange knows up to date. */
export default function EKYCIdentityScreen() {
  const { renewalScopes = [] } = (useRoute().params ?? {}) as NonNullable<RouteParams['EKYCIdentityScreen']>;
  const steps = <Steps renewalScopes={renewalScopes} />;
  // A route without parameters has an empty list and so counts as a first verification. `steps` is
  // only an element here: `Steps` reads its stored state when it is mounted, not on this line.
  return renewalScopes.length > 0 ? steps : <VerificationGate>{() => steps}</VerificationGate>;
}

/** One step at a time. Whoever comes back later goes on at the step that they left. */
function Steps({ renewalScopes }: { renewalScopes: string[] }) {
  const isRenewal = renewalScopes.length > 0;
  const isCardRenewal = renewalScopes.includes(K_KYC_RENEWAL_SCOPE_KTP);

  const [identityType, setIdentityType] = useState(readIdentityType);
  // Runs on mount alone. A first verification resumes at the stored step; a renewal with the card
  // scope begins at the photo, one with other scopes at the form.
  const [step, setStep] = useState(() => {
    if (!isRenewal) return readStep();
    return isCardRenewal ? K_KYC_STEPS.IDPhotoUpload : K_KYC_STEPS.IdentityForm;
  });
  // A renewal that leaves the card alone needs no photo. Otherwise a passport counts as done when
  // its photo is kept on the device, and a card, or no type yet, only when the exchange is marked
  // as having it.
  const [isPhotoDone, setPhotoDone] = useState(
    () => (isRenewal && !isCardRenewal) || (identityType === 'Passport' ? hasPhoto(identityType) : isCardSent()),
  );
  // Renewals ask for no selfie, so theirs counts as done from the start.
  const [isSelfieDone, setSelfieDone] = useState(isRenewal);
  // Callers set their done flag before they call this, so that no render sees the new step with
  // the old flag.
  const goTo = (next: KYCStep) => {
    saveStep(next);
    setStep(next);
  };

  switch (stepToShow({ step, identityType, isPhotoDone, isSelfieDone })) {
    case K_KYC_STEPS.IdentityType:
      return (
        <EKYCIdentityTypeSelection
          defaultValue={identityType}
          onSelect={(type) => {
            // The photo of the other paper proves nothing.
            if (type !== identityType) setPhotoDone(false);
            setIdentityType(type);
            goTo(K_KYC_STEPS.IDPhotoUpload);
          }}
        />
      );
    case K_KYC_STEPS.IDPhotoUpload:
      return (
        <EKYCPhotoUpload
          identityType={identityType!}
          isEKYCRenewal={isRenewal}
          onBack={isRenewal ? undefined : () => goTo(K_KYC_STEPS.IdentityType)}
          onProceed={() => {
            // A first passport goes on to the selfie; a card, and any paper in a renewal, goes
            // straight to the form.
            setPhotoDone(true);
            goTo(identityType === 'Passport' && !isRenewal ? K_KYC_STEPS.SelfieUpload : K_KYC_STEPS.IdentityForm);
          }}
        />
      );
    case K_KYC_STEPS.SelfieUpload:
      return (
        <EKYCPassportSelfieUpload
          onBack={() => goTo(K_KYC_STEPS.IDPhotoUpload)}
          onProceed={() => {
            setSelfieDone(true);
            goTo(K_KYC_STEPS.IdentityForm);
          }}
        />
      );
    case K_KYC_STEPS.TnCAndLiveness:
      return <EKYCTnCAndLiveness onBack={() => goTo(K_KYC_STEPS.IdentityForm)} />;
    default:
      return (
        <EKYCPersonalData
          isRenewal={isRenewal}
          onBack={isRenewal ? undefined : () => goTo(K_KYC_STEPS.IDPhotoUpload)}
          onShowTnC={() => goTo(K_KYC_STEPS.TnCAndLiveness)}
        />
      );
  }
}
