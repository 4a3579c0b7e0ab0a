/** Headers of the connection itself. */
export const connectionHeaders = (userAgent: string): Record<string, string> => ({
  'Accept-Encoding': 'gzip',
  'User-Agent': userAgent,
});
