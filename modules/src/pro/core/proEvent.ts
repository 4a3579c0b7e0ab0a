import { createEventStream } from 'packages/network/events';

/** What pages of the Pro area tell each other while they are open: which list to show, whether the tab bar is in the way. */
export const proEvent = createEventStream();
