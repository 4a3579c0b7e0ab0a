export { getSideLabel, SideBadge } from './orders/SideBadge';
export { useTriggerText } from './orders/useTriggerText';
