/*
 * Chooses the translation keys for the sheet that asks a customer to verify again. The status
 * decides first, and only need_update looks at the due date and the context too. The result holds
 * keys for the sheet to translate, or undefined when the status calls for no sheet.
 */
import type { Reverification } from './queries';

export type ReVerifyContext = 'trading' | 'home';
type Situation = {
  context: ReVerifyContext;
  /** As the customer reads it. */
  dueDateString?: string;
  isPastDueDate: boolean;
  status?: Reverification['status'];
};

type Texts = { title: string; description: string; action: string; dismiss?: string };

/** What the sheet says. A trade waits for the customer only after the due date. */
export function sheetTexts({ context, dueDateString, isPastDueDate, status }: Situation): Texts | undefined {
  switch (status) {
    case 'need_update': {
      // Trading with a due date still ahead gives the before text and cta_continue. Once that date
      // has passed, the same customer gets the after title, the transaction text and cta_later.
      const isTrade = context === 'trading';
      return {
        title: isTrade && isPastDueDate ? 're_kyc.after.bottom_sheet.title' : 're_kyc.bottom_sheet.title',
        description: !isPastDueDate
          ? dueDateString
            ? 're_kyc.before.bottom_sheet.desc'
            : 're_kyc.undated.bottom_sheet.desc'
          : isTrade
            ? 're_kyc.after.transaction.bottom_sheet.desc'
            : 're_kyc.after.home.bottom_sheet.desc',
        action: 're_kyc.bottom_sheet.cta_now',
        dismiss: isTrade && !isPastDueDate ? 're_kyc.bottom_sheet.cta_continue' : 're_kyc.bottom_sheet.cta_later',
      };
    }
    case 'waiting_approval':
      return {
        title: 're_kyc.state.process.title',
        description: 're_kyc.state.process.bottom_sheet.desc',
        action: 're_kyc.state.bottom_sheet.cta.ok',
      };
    case 'rejected':
      return {
        title: 're_kyc.state.rejected.title',
        description: 're_kyc.state.rejected.bottom_sheet.desc',
        action: 're_kyc.state.bottom_sheet.cta.retry',
        dismiss: 're_kyc.bottom_sheet.cta_later',
      };
    // Also reached while the status is still undefined, as before the query has answered.
    default:
      return undefined;
  }
}
