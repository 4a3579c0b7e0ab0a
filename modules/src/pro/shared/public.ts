export { MaintenanceBadge } from './MaintenanceBadge';
