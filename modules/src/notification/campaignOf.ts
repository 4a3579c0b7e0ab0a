import { withoutSecrets } from 'packages/tracking/withoutSecrets';
import { parseQueryString } from './parseQueryString';

/** Pairings with a wallet, and the links of our e-mails that set a password or prove an address. */
const isPrivate = /^wc:|auth\/action|change-password|verify-email|oobcode|symkey/i;

/** What the link that started the app tells of the campaign behind it, and nothing that opens an account or a wallet. */
export function campaignOf(link: string | null | undefined): Record<string, string> | undefined {
  if (!link || isPrivate.test(link.split('?')[0]!)) return undefined;
  const query = parseQueryString(link);
  // A campaign's link may carry another one, with a query of its own.
  return (
    query && Object.fromEntries(Object.entries(withoutSecrets(query)).filter(([, value]) => !isPrivate.test(value)))
  );
}
