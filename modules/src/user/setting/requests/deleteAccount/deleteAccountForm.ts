import {
  type AccountDeletionReason,
  K_ACCOUNT_DELETION_REASON_OTHERS,
  K_DELETE_ACCOUNT_REASON_MINIMUM_CHARACTER,
  K_DELETE_ACCOUNT_REVIEW_DATA,
} from 'packages/auth/user';

export type DeleteAccountForm = {
  /** The title of the chosen reason. */
  deleteReason: string;
  /** What the customer writes when none of the others fits. */
  otherReasonText: string;
  /** The titles of the consequences that the customer has ticked. */
  deleteAccountReview: string[];
};

export const startValues: DeleteAccountForm = { deleteReason: '', otherReasonText: '', deleteAccountReview: [] };

export const isOtherReason = ({ title }: Pick<AccountDeletionReason, 'title'>) =>
  title === K_ACCOUNT_DELETION_REASON_OTHERS.title;

export const hasReason = ({ deleteReason, otherReasonText }: DeleteAccountForm) =>
  isOtherReason({ title: deleteReason })
    ? otherReasonText.length >= K_DELETE_ACCOUNT_REASON_MINIMUM_CHARACTER
    : deleteReason !== '';

export const hasReviewedAll = ({ deleteAccountReview }: DeleteAccountForm) =>
  K_DELETE_ACCOUNT_REVIEW_DATA.every(({ title }) => deleteAccountReview.includes(title));
