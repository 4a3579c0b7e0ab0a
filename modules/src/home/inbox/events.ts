/**
 * The event that both kinds of inbox row log when pressed.
 */
export const K_TRACKING_DOVRA_PAGE_INBOX_CLICK_INBOX_ITEM = 'Page Inbox - Click Inbox Item';
