export { ErrorCard } from 'packages/components/states/ErrorCard';
