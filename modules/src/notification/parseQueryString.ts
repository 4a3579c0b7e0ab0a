/** The query of an address; fails where that is not written as an address must be. */
export function parseQueryString(url: string | null | undefined): Record<string, string> | undefined {
  const query = url?.split('?')[1];
  if (query === undefined) return undefined;
  return Object.fromEntries(
    query
      .split('&')
      .filter((item) => item !== '')
      .map((item) => item.split('=', 2).map(decodeURIComponent))
      .map(([key = '', value = '']) => [key, value]),
  );
}
