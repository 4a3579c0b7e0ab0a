export type KYCData = {
  /** Its name in the customer's own record. */
  full_name?: string;
  /** Its name in the record of the verification. */
  fullname?: string;
  /** "KTP" or "Passport". */
  id_type?: string;
  id_number?: string;
  /** This and the next ones, down to the country, as on the identity card. */
  address?: string;
  rt_rw?: string;
  village?: string;
  district?: string;
  city?: string;
  province?: string;
  zip?: string;
  country?: string;
  /** "dd-MM-yyyy". */
  dob?: string;
  pob?: string;
  gender?: string;
  marital_status?: string;
  religion?: string;
  occupation?: string;
  npwp?: string;
  mother_maiden_name?: string;
  current_address?: string;
  current_rt_rw?: string;
  current_village?: string;
  current_zip?: string;
  current_city?: string;
  current_district?: string;
  current_province?: string;
  current_country?: string;
  current_occupation?: string;
  average_annual_income?: string;
  source_of_fund?: string;
  usage_purpose?: string;
  additional_rule?: { renewal_rule?: { scopes?: string[]; block_permissions?: string[] } };
};

/** The signed-in customer. Between a log-in and the first load of the full record only some members are there. */
export type UserDetail = {
  id: string;
  /** The same as `id`. */
  user_id: string;
  email: string;
  email_verified: boolean;
  phone_number?: string;
  kyc_data?: KYCData | null;
  /** Only accounts of the newer kind have settings. */
  setting?: {
    authenticator?: { enabled?: boolean };
    mfa?: { enabled?: boolean };
    language?: { value?: string };
    otp?: { channel?: string };
  } | null;
  devices?: { device_id: string; device_name?: string; last_login?: string }[];
  /** For product analytics. */
  segment?: string;

  // Added on the device by `extendUserData`.
  fullname?: string;
  gauth?: { enabled: boolean };
  preference_language?: string;
};

/** What the exchange says of a customer's identity. */
export type KYCAnswer = {
  /** Null when verification was never started. */
  kyc_data: KYCData | null;
  /** "approved", "pending", "rejected" and others; empty when there is none. */
  status: string;
  reason: string;
};

/** How far the customer's identity verification has come. `Figure` and `Section` take it as it is. */
export type KYCStatus = {
  /** Null when verification was never started, undefined while that is not known. */
  data: KYCData | null | undefined;
  hasKYC: boolean;
  isLoading: boolean;
  /** No answer came so far. The app goes on asking. */
  isError: boolean;
  refetch: () => unknown;
  status: string;
  /** Whether the exchange has approved the identity at some time, as far as this device knows. */
  wasApproved: boolean;
  statusReason: string;
  /** The latest status, for callbacks that must not act on an old one. */
  getKYCStatus: () => string;
  /**
   * Waits for a state that is not known yet, with the app covered unless `isQuiet`. When none comes, the customer is told,
   * and there is nothing to act on.
   */
  ask: (options?: { isQuiet?: boolean }) => Promise<KYCAnswer | undefined>;
};

/** How a part of the app forgets the sign-in when the app locks. The PIN stays. */
export type LockFunction = { id: string; execute: () => void };
