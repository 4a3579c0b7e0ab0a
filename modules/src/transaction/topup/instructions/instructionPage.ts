import { K_LINK_WEB } from 'packages/config/constants';

const standard = `${K_LINK_WEB}/en/how-to-deposit/`;

/** Where a bank's way to pay is explained, in the customer's language if the page is our own. */
export function instructionPage(address: string | undefined, language: string): string {
  const page = address || standard;
  if (language !== 'id' || !K_LINK_WEB) return page;
  const english = `${K_LINK_WEB}/en`;
  return page.includes(english)
    ? page.replace(english, `${K_LINK_WEB}/id`)
    : page.replace(K_LINK_WEB, `${K_LINK_WEB}/id`);
}
