/*
 * Reduces the futures verification status, a draft flag and a demo flag to one phase name, and
 * gives a wording key and an icon for the phases that call for a notice.
 */
import { HourGlass } from 'packages/icons/HourGlass';
import { IDCard } from 'packages/icons/IDCard';
import { Rocket } from 'packages/icons/Rocket';

type Standing = {
  /** How the verification for futures stands. */
  status: string | undefined;
  hasDraft: boolean;
  hasCompletedDemo: boolean;
};

/** What stands between a verified customer and futures; nothing for who has been approved. */
export function determinePerpsKYCPhase({ status, hasDraft, hasCompletedDemo }: Standing) {
  if (status === 'approved') return 'NONE';
  if (status === 'pending') return 'KYC_IN_PROGRESS';
  if (status === 'rejected') return 'KYC_REJECTED';
  // Reached only when the status is none of the three above: a draft beside 'rejected' still gives
  // KYC_REJECTED.
  if (hasDraft || status === 'drafted') return 'DRAFTED_KYC';
  return hasCompletedDemo ? 'BEFORE_KYC' : 'BEFORE_DEMO';
}

/**
 * 'NONE' has no entry, so it must be ruled out before looking a phase up here.
 */
export const notices = {
  KYC_IN_PROGRESS: { text: 'futures.kyc.nudge.in_progress', Icon: HourGlass },
  KYC_REJECTED: { text: 'futures.kyc.nudge.rejected', Icon: IDCard },
  DRAFTED_KYC: { text: 'futures.kyc.nudge.continue_verification', Icon: IDCard },
  BEFORE_KYC: { text: 'futures.kyc.nudge.verification', Icon: IDCard },
  BEFORE_DEMO: { text: 'futures.kyc.nudge.demo', Icon: Rocket },
};
