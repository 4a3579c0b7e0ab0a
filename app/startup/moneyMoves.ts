/*
 * Maps each name to a loader that imports the module of that move only when it is called, so this
 * table by itself pulls none of the features into the start of the app. Whoever looks up a name
 * awaits the loader and gets the move itself. A key has to equal the `name` inside its move, which
 * the test checks by loading them all.
 */
import type { MoneyMoves } from 'packages/network/money/useSentMoney';

/** What must not happen twice, by the name under which the device remembers it. */
export const moneyMoves: MoneyMoves = {
  // Changing a key would leave what a device has remembered under the old one without an entry.
  commissionClaim: async () => (await import('modules/referral/claim/useMutateReferralV2Claim')).commissionClaim,
  dappSignature: async () => (await import('modules/web3-wallet/dapps/signing/dappSignature')).dappSignature,
  // Moves may share a module: it is evaluated once, and each loader picks its own export.
  earnDeposit: async () => (await import('modules/earn/moves')).earnDeposit,
  earnLockedDeposit: async () => (await import('modules/earn/moves')).earnLockedDeposit,
  earnWithdrawal: async () => (await import('modules/earn/moves')).earnWithdrawal,
  // The export may be called differently, as here: the key follows the move's `name`, not the
  // variable.
  limitOrder: async () => (await import('modules/trade/limitOrder/useMutateOrder')).placeLimitOrder,
  perpsGuard: async () => (await import('modules/futures/trading/orderForm/placing')).perpsGuard,
  perpsOrder: async () => (await import('modules/futures/trading/orderForm/placing')).perpsOrder,
  ownTransfer: async () => (await import('modules/pro/wallet/transfer/ownTransfer')).ownTransfer,
  proOrder: async () => (await import('modules/pro/trade/orderForm/placing')).proOrder,
  proSend: async () => (await import('modules/pro/wallet/send/proSend')).proSend,
  proWithdrawal: async () => (await import('modules/transaction/withdraw/fromPro')).proWithdrawal,
  recurringBuy: async () => (await import('modules/dca/changes')).planCreation,
  send: async () => (await import('modules/transaction/send/review/useSend')).reviewedSend,
  stake: async () => (await import('modules/staking/moves')).stake,
  trade: async () => (await import('modules/trade/instant/useMutateTrade')).trade,
  unstake: async () => (await import('modules/staking/moves')).unstake,
  web3Send: async () => (await import('modules/web3-wallet/transfer/send/web3Send')).web3Send,
  web3Cancellation: async () => (await import('modules/web3-wallet/transfer/history/cancel/cancellation')).cancellation,
  withdrawal: async () => (await import('modules/transaction/withdraw/queries')).withdrawal,
  web3Swap: async () => (await import('modules/web3-wallet/swap/engine/moves')).web3Swap,
  web3SwapApproval: async () => (await import('modules/web3-wallet/swap/engine/permission')).web3SwapApproval,
};
