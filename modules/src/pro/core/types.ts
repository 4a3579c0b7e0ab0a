import type { FetchConfig } from 'packages/network';
import type { VerificationLevel } from './VerificationLevel';

export type ProSignedRequestBody = {
  api_key?: string;
  method: string;
  params: Record<string, unknown>;
  request_id: string;
  /** Null where there is no key to sign with. */
  signature: string | null;
  timestamp: number;
};

/** Describes a signed request to the Pro API. */
export type ProFetchParams<Data = unknown> = Omit<FetchConfig<ProAnswer<Data>>, 'data'> & {
  data?: ProSignedRequestBody;
  /** Asked for outside the Pro area, which a code screen then has to open first. */
  fromOutsidePro?: boolean;
};

export type ProAnswer<Data = unknown> = {
  data?: Data & { verification_level?: VerificationLevel; withdrawal_id?: string };
  /** The exchange's clock, in milliseconds. */
  timestamp?: number;
};
