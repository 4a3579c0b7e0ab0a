/** A browser knows no inbox; the nearest is the mail program that the customer has chosen. */
export const openMailApp = async (): Promise<void> => {
  window.location.href = 'mailto:';
};
