import { isAxiosError } from 'axios';

/** Whether the exchange may have done what it was asked for, although no answer says so. */
export const isAnswerLost = (error: unknown): boolean =>
  isAxiosError(error) && (error.response === undefined || error.response.status >= 500);
