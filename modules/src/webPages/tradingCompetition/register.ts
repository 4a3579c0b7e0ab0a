import { type FetchConfig, isAnswerLost } from 'packages/network';
import { reasonOf } from 'packages/network/errors/reasonOf';

export const postRegistration = (campaignId: string): FetchConfig => ({
  method: 'POST',
  url: '/v3/benefit/competition/register',
  params: { id: campaignId },
  showSnackbarOnError: false,
  isLookedUp: true,
});

export type Registration =
  | 'register-success'
  | 'user-has-registered'
  | 'campaign-expired'
  | 'not_started'
  | 'not_found'
  /** No answer came, twice. */
  | 'unknown';

/** The exchange tells the reason by its words alone. */
const refusals: Record<string, Registration | undefined> = {
  'pengguna sudah terdaftar': 'user-has-registered',
  'user has registered': 'user-has-registered',
  'kompetisi telah berakhir': 'campaign-expired',
  'competition has been expired': 'campaign-expired',
  'kompetisi belum dimulai': 'not_started',
  "competition hasn't started yet": 'not_started',
};

/** Nothing comes of a request that led the customer elsewhere, as to the log-in. */
async function attempt(send: () => Promise<unknown>): Promise<Registration | undefined> {
  try {
    await send();
    return 'register-success';
  } catch (error) {
    if (error === undefined) return undefined;
    return isAnswerLost(error) ? 'unknown' : (refusals[reasonOf(error) ?? ''] ?? 'not_found');
  }
}

/**
 * Registers for a competition. Nobody is registered twice, so that the same question tells what has become of one whose
 * answer was lost.
 */
export async function register(send: () => Promise<unknown>): Promise<Registration | undefined> {
  const outcome = await attempt(send);
  if (outcome !== 'unknown') return outcome;
  const found = await attempt(send);
  return found === 'user-has-registered' ? 'register-success' : found;
}
