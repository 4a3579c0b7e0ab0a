import type { Picture } from 'packages/platform/images';
import type { BirthDate } from '../birthDate';

export type WizardIdentityType = 'KTP' | 'Passport';

/** A photo that the exchange has. */
export type SentPhoto = { picture: Pick<Picture, 'uri'> };

/** What the steps have collected so far. It lives in memory alone. */
export type KYCValues = {
  channel?: string;
  /** Such as "+62". */
  countryPrefix?: string;
  phoneNumber?: string;
  identityType?: WizardIdentityType;
  photoIdentityCard?: SentPhoto;
  photoSelfie?: SentPhoto;
  identityNumber?: string;
  fullName?: string;
  dateOfBirth?: BirthDate;
  /** This and the next ones for passports alone. */
  address?: string;
  city?: string;
  postalCode?: string;
  country?: string;
  occupation?: string;
};

export type StepProps = {
  isReVerification: boolean;
  /** What the earlier steps have collected. */
  values: KYCValues;
  /** Leads on with what this step has collected; after the last one, to the exchange. */
  onSubmit: (values: KYCValues) => void;
  isKYCSubmitLoading: boolean;
};

export const isPassport = ({ identityType }: KYCValues): boolean => identityType === 'Passport';
/** How texts call the paper. */
export const paperName = (values: KYCValues): string =>
  isPassport(values) ? 'Document' : (values.identityType ?? 'KTP');
