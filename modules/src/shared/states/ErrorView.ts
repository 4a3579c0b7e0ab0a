export { ErrorView } from 'packages/components/states/ErrorView';
