export type Translate = (key: string) => string;

/** A number of its own: "1.502.000" and "15020" are amounts. Written without looking back, which older iPhones can't read. */
const GATEWAY_ERROR = /(?:^|[^\d.,]|(?:^|\D)[.,])50[234](?!\d|[.,]\d)/;

/** What the HTTP client, the server's own frame and we ourselves say when nobody gave a reason. */
const WITHOUT_A_REASON = /^(request failed with status code|internal server error|unreadable answer)/i;

/** Puts what a dead or overloaded connection says into words for the customer; any other text is the server's own. */
export function serializeErrorMessage<Text extends string | undefined>(
  text: Text,
  translate: Translate,
): Text | string {
  if (!text) return text;
  if (text.includes('timeout') || text.includes('Network Error')) return translate('error.internet_timeout');
  return WITHOUT_A_REASON.test(text) || GATEWAY_ERROR.test(text) ? translate('snackbar.502') : text;
}
