import { openMailApp } from 'packages/platform/mailApp';

/** Brings the customer to the mail that we have sent. Without a mail app nothing happens. */
export const openInbox = (_options: object = {}): Promise<void> => openMailApp().catch(() => {});
