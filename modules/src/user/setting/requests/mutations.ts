/*
 * Gives each kind of request its own mutation; both go through `useTicket` and differ only in the
 * categories that the ticket is filed under.
 */
import { useMutation } from '@tanstack/react-query';
import { activeEnvironmentConfig } from 'packages/config';
import { createTicket, type HelpDeskTicketInput, type TicketCategory } from './createTicket';

/** Whether a request can reach the support staff from here. */
export const isHelpDeskOpen = () => Boolean(activeEnvironmentConfig.FRESHDESK_RELAY_URL);

const useTicket = (category: TicketCategory) =>
  useMutation({
    // The address is read when the ticket is sent. Without one it is an empty string, so ask
    // `isHelpDeskOpen` first.
    mutationFn: (input: HelpDeskTicketInput) =>
      createTicket(input, category, activeEnvironmentConfig.FRESHDESK_RELAY_URL ?? ''),
  });

export const useMutateRequestChangeNumber = () =>
  useTicket({ category2: 'Change Phone Number', category3: 'Validation Process' });

export const useMutateRequestDeleteAccount = () =>
  useTicket({ category2: 'Deactivate Account', category3: 'Not Using Dovra' });
