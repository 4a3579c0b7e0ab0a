export { useRetry } from 'packages/components/states/useRetry';
