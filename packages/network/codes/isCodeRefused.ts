import type { ApiError } from '../types';

/** Whether a request has failed because of the code in it, and for no other reason. */
export const isCodeRefused = (error: unknown): boolean =>
  (error as ApiError | undefined)?.response?.data?.code === 'err_invalid_otp';
