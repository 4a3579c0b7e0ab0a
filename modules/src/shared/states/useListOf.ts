export { useListOf } from 'packages/components/states/useListOf';
