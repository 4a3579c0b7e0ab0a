export { DovraUsernameRoutes } from './DovraUsernameRoutes';
export {
  useAskUsernameByBlockchainAddress,
  useMutateCheckUsername,
  useMutateUpdateDovraUsername,
  useQueryDovraUsernameMe,
  useQueryUsername,
  useQueryUsernameByBlockchainAddress,
} from './queries';
