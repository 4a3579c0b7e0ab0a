export type { UsernameRecord } from './api';
export { DovraUsernameRoutes } from './DovraUsernameRoutes';
export {
  useMutateCheckUsername,
  useMutateUpdateDovraUsername,
  useQueryDovraUsernameMe,
  useQueryUsername,
  useQueryUsernameByBlockchainAddress,
} from './queries';
