/** Where another verification begins: whoever has been verified has a phone number, and needs new photos of their card. */
export const VERIFY_AGAIN = { activeIdx: 2, isReVerification: true, values: { identityType: 'KTP' } } as const;
