import { useQueryClient } from '@tanstack/react-query';
import { refreshMoney } from 'packages/network';

/** The exchange may show a change in its lists a moment later only. */
const SHOWN_AFTER_MS = 500;

export function useRefreshSoon(): () => void {
  const client = useQueryClient();
  return () => void setTimeout(() => refreshMoney(client), SHOWN_AFTER_MS);
}
