/**
 * Dapps on other screens, connected by a code or a link. `pairDapp` takes the link from wherever it was met; all that
 * follows (who asks, what for, the answers) happens by itself, as `modules/web3-wallet/dapps/public` describes it.
 */

export { pairDapp } from './connections';
export { useSessions } from './sessions';
