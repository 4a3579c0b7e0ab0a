import type { FetchConfig } from 'packages/network';
import type { Form } from 'packages/network/form';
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

/** Describes a request to the Pro API. Only one that is signed says more than its parameters. */
export type ProFetchParams<Data = unknown> = Omit<FetchConfig<ProAnswer<Data>>, 'data' | 'silent'> & {
  data?: Partial<ProSignedRequestBody> & Pick<ProSignedRequestBody, 'params'>;
  /** What the answer has in its `data`. */
  answer?: Form;
  /** A failure shows nothing; it still rejects. */
  silent?: boolean;
  /** Asked for outside the Pro area, which a code screen then has to open first. */
  fromOutsidePro?: boolean;
};

/** Describes a signed request to the futures API. */
export type PerpsFetchParams<Data = unknown> = Omit<ProFetchParams<Data>, 'data'> & {
  data: {
    key_id: string;
    /** All that is signed, as JSON. */
    params: string;
    signature: string;
  };
};

export type ProAnswer<Data = unknown> = {
  data: Data & { verification_level?: VerificationLevel; withdrawal_id?: string };
  /** The exchange's clock, in milliseconds. */
  timestamp?: number;
};
