/** Where announcements can stand, as the content service names the places. */
export const K_APP_ANNOUNCEMENT_HOME_SCREEN = 'HOME_SCREEN';
export const K_APP_ANNOUNCEMENT_SEND_SCREEN = 'SEND_SCREEN';
export const K_APP_ANNOUNCEMENT_MARKET_DETAIL_SCREEN = 'MARKET_DETAIL_SCREEN';
export const K_APP_ANNOUNCEMENT_WALLET_SCREEN = 'WALLET_SCREEN';
export const K_APP_ANNOUNCEMENT_EARN_SCREEN = 'EARN_SCREEN';
export const K_APP_ANNOUNCEMENT_EARN_DETAIL_SCREEN = 'EARN_DETAIL_SCREEN';
export const K_APP_ANNOUNCEMENT_DEPOSIT_SCREEN = 'DEPOSIT_SCREEN';
export const K_APP_ANNOUNCEMENT_WITHDRAWAL_SCREEN = 'WITHDRAW_SCREEN';
export const K_APP_ANNOUNCEMENT_W3W_HOME_SCREEN = 'W3W_HOME_SCREEN';
export const K_APP_ANNOUNCEMENT_W3W_SEND_RECIPIENT_SCREEN = 'W3W_SEND_RECIPIENT_SCREEN';
export const K_APP_ANNOUNCEMENT_W3W_RECEIVE_ADDRESS_SCREEN = 'W3W_RECEIVE_ADDRESS_SCREEN';
export const K_APP_ANNOUNCEMENT_W3W_RECEIVE_NFT_SCREEN = 'W3W_RECEIVE_NFT_SCREEN';

/** An announcement for every token, or for every network of the web3 wallet. */
export const K_APP_ANNOUNCEMENT_SPECIFIC_ALL_TOKENS = 'ALL_TOKENS';
export const K_APP_ANNOUNCEMENT_PAGE_SPECIFIC_ALL_NETWORKS = 'ALL_NETWORKS';

type Names = { name?: string }[];

export type Place = {
  screen: string;
  /** The token, network or flow that the page is about; a page about none shows what concerns any. */
  additionalInfo?: string;
  isWeb3: boolean;
};

/** Whether an announcement belongs to a page. */
export function isPlacedAt(
  { page, page_specifics }: { page: Names; page_specifics: Names },
  { screen, additionalInfo, isWeb3 }: Place,
): boolean {
  if (!page.some(({ name }) => name === screen)) return false;
  if (!additionalInfo) return true;
  const everything = isWeb3 ? K_APP_ANNOUNCEMENT_PAGE_SPECIFIC_ALL_NETWORKS : K_APP_ANNOUNCEMENT_SPECIFIC_ALL_TOKENS;
  const wanted = [everything, additionalInfo.toUpperCase()];
  return page_specifics.some(({ name }) => name !== undefined && wanted.includes(name.toUpperCase()));
}
