/** What the Pro API wants to see before it carries out a request: a one-time code, the authenticator's, or both. */
export const VerificationLevel = { LEVEL1: 'LEVEL1', LEVEL2: 'LEVEL2', LEVEL3: 'LEVEL3' } as const;
export type VerificationLevel = (typeof VerificationLevel)[keyof typeof VerificationLevel];
