import { mapStatus } from 'modules/web3-wallet/core/public';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';

/** How a transaction stands, in the words of its texts. */
export type Phase = 'in_progress' | 'canceling' | 'failed' | 'canceled' | 'success';

/** Undefined for a status that came later than this app, or none. */
export function phaseOf(status: string | undefined): Phase | undefined {
  const { isInprogress, isCancelling, isFailed, isCancelled, isCompleted } = mapStatus(status ?? '');
  if (isInprogress) return 'in_progress';
  if (isCancelling) return 'canceling';
  if (isFailed) return 'failed';
  if (isCancelled) return 'canceled';
  return isCompleted ? 'success' : undefined;
}

export const phaseColors = {
  in_progress: 'alertWarning',
  canceling: 'alertWarning',
  failed: 'alertDanger',
  canceled: 'alertDanger',
  success: 'alertSuccess',
} satisfies Record<Phase, ColorToken>;
