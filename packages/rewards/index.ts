export { RewardRoutes } from './RewardRoutes';
