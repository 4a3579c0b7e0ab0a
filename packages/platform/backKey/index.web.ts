/** A browser's back button goes through its own history, and no page can take it over. */
export const useBackKey = (_goBack: () => unknown): void => {};
