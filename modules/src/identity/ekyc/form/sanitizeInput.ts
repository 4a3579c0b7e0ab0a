/** The number of an identity paper as it is sent. That of an identity card has no zeros at its start. */
export const sanitizeInput = (text = '', isCard: boolean): string =>
  isCard ? text.trim().replace(/^0+/, '') : text.trim();
