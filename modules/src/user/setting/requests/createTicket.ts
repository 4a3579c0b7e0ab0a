import { isAxiosError } from 'axios';
import i18n from 'packages/i18n';
import { instance } from 'packages/network/outsideClient';
import { appendPicture } from 'packages/platform/images';
import { SnackbarService } from 'packages/tessel-ui';

export type HelpDeskTicketInput = {
  /** Where the photo of the customer with their identity card is. */
  attachment: string;
  /** The letter, as HTML. */
  description: string;
  email: string;
  subject: string;
};

/** Support sorts tickets by these; their account at the service knows them by the same names. */
export type TicketCategory = { category2: string; category3: string };

/** The popup that covers the app meanwhile has no button: it must not stay for ever. */
const TIMEOUT_MS = 60_000;

/** Files a ticket with the support staff, who carry out what no screen can. */
export async function createTicket(
  { attachment, description, email, subject }: HelpDeskTicketInput,
  { category2, category3 }: TicketCategory,
  relay: string,
): Promise<unknown> {
  const form = new FormData();
  const fields = {
    description,
    email,
    subject,
    priority: '1',
    status: '2',
    type: 'Dovra Retail',
    'custom_fields[cf_new_category_1]': 'Account Request',
    'custom_fields[cf_new_category_2]': category2,
    'custom_fields[cf_new_category_3]': category3,
  };
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  appendPicture(form, 'attachments[]', attachment, 'selfie-photo.jpg');

  const headers = { 'Content-Type': 'multipart/form-data' };
  try {
    const { data } = await instance.post(`${relay}/api/v2/tickets`, form, { headers, timeout: TIMEOUT_MS });
    return data;
  } catch (error) {
    // Without any answer it may have arrived, and nobody here can ask.
    const isKnown = isAxiosError(error) && error.response !== undefined;
    const message = i18n.t(isKnown ? 'help_desk.failed.snackbar' : 'help_desk.unknown.snackbar');
    // The client's own error holds the letter and the photo, and whoever catches it may write it down.
    SnackbarService.show({ type: 'danger', description: message });
    throw new Error(message);
  }
}
