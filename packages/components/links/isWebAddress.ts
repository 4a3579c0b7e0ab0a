/** What strangers call a link may act inside this app, or run in its page: then it is none. */
export const isWebAddress = (link: string | undefined): link is string => /^https?:\/\/\S+$/i.test(link ?? '');
