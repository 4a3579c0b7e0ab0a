import { oneLinkBuilder } from 'modules/shared/share/oneLinkBuilder';
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { K_APPSFLYER_ONELINK_BRANDED_BASE_URL, K_LINK_PREFIX_HOSTS } from 'packages/config/constants';
import { APP_SCHEME } from 'packages/navigation/links';
import { pathPart } from 'packages/network';
import { wholeAddress } from 'packages/platform/addresses';

type Which = { blockchainId: string; tokenId: string };

const pathTo = ({ blockchainId, tokenId }: Which) => `web3wallet/token/${pathPart(blockchainId)}/${pathPart(tokenId)}`;

/** The page's own address in a browser; on phones that of the site which opens this app. */
function webAddressOf(which: Which): string {
  const address = wholeAddress(`/${pathTo(which)}`);
  return address.startsWith('/') ? `https://${K_LINK_PREFIX_HOSTS[0]}${address}` : address;
}

/** The link service has made none of its short links, but one that tells all it knows. */
export const isLongLink = (link: string, base = K_APPSFLYER_ONELINK_BRANDED_BASE_URL) =>
  link.startsWith(`${base}?`) && link.includes('=');

/** A short link to a token's page. */
export async function shareLinkOf({
  id: tokenId,
  blockchain: { id: blockchainId },
  contract_address: contract,
}: Pick<W3WToken, 'id' | 'contract_address'> & { blockchain: Pick<W3WToken['blockchain'], 'id'> }): Promise<string> {
  const which = { blockchainId, tokenId };
  const name = `web3-token-${blockchainId.replace('_mainnet', '')}-${tokenId}`;
  let link: string;
  try {
    link = await oneLinkBuilder({ customShortLink: name, deeplink: APP_SCHEME + pathTo(which) });
  } catch {
    return webAddressOf(which);
  }
  if (isLongLink(link)) link = `${K_APPSFLYER_ONELINK_BRANDED_BASE_URL}/${name}`;
  return contract ? `${link}${link.includes('?') ? '&' : '?'}ca=${encodeURIComponent(contract)}` : link;
}
