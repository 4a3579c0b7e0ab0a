import type * as onPhones from './index';

/** What other pages keep in a browser is theirs. */
export const deleteWebData: typeof onPhones.deleteWebData = async () => {};
