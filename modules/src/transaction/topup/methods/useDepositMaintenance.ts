import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';

/** What the exchange has switched off of all ways to deposit, in one question. */
export function useDepositMaintenance() {
  const { data: modes = [] } = useQueryMaintenanceModes({ queryKey: 'deposit', filterKey: 'contains' });
  const isOff = (key: string) => modes.some((mode) => mode.active && mode.key === key);
  return { isOff, isAllOff: isOff('deposit') };
}
