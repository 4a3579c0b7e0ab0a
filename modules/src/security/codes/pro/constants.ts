/** The ways by which a Pro code is sent. */
export const OTPChannel = { email: 'email', sms: 'sms', whatsapp: 'whatsapp' } as const;

export const K_OTP_TIMER_SECOND = 30;

/** A withdrawal is confirmed here, wherever it was asked for. */
export const K_WITHDRAWAL_CONFIRMATION_URL = '/v1/fe-api/confirm-withdrawal';
