import { useAcademyAddress } from 'modules/market/academy/public';
import { darkTheme, useTheme } from 'packages/tessel-ui';

/** A page of the academy in the customer's language and theme; its front page without a path. */
export function useAcademyPage(path: string): string {
  const mode = useTheme().theme === darkTheme ? 'dark' : 'light';
  return `${useAcademyAddress(path).replace(/\/$/, '')}?mode=${mode}`;
}
