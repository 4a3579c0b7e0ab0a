/** On phones a page that was closed is gone for good. */
export const useAnsweredPages = () => {};
