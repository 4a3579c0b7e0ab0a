/** Whether a web address lies on a domain or one below it. */
export function isOnDomain(address: string, domain: string): boolean {
  if (!domain) return false;
  try {
    const { protocol, hostname } = new URL(address);
    return /^https?:$/.test(protocol) && (hostname === domain || hostname.endsWith(`.${domain}`));
  } catch {
    return false;
  }
}
