/*
 * Turns recent deposit methods into the rows of the selection page, each with a label, a state, a
 * limit and a closure that opens the right page. The interbank transfer is handled apart, since it
 * depends on a channel that is loaded separately and can drop out of the list. All other methods
 * go through `choiceOf`, which picks the page by type first and by channel after that.
 */
import { navigationService } from 'packages/navigation';
import type { DepositChannel, RecentDepositMethod } from '../channels/api';
import {
  getNameByEWalletType,
  isBCAClosed,
  K_EWALLET_TYPE_BCA,
  K_EWALLET_TYPE_JENIUS_PAY,
  K_EWALLET_TYPE_QRIS,
  K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT_V2,
  K_TYPE_EWALLET,
  K_TYPE_INTERBANK,
} from '../channels/channels';
import { K_LOGO_INTERBANK_URL } from '../channels/guestChannels';
import type { ChannelState } from './ChannelRow';

export type Choice = {
  /** Two methods of one bank are two choices. */
  id: string;
  /** Empty for the interbank transfer, which no single bank gives its name. */
  name: string;
  logoUrl: string;
  state: ChannelState;
  maximum?: number;
  testID: string;
  open: () => void;
};

type Situation = {
  /** Null where the customer has no such channel, undefined for guests and as long as it isn't known. */
  interbank: DepositChannel | null | undefined;
  /**
   * Keys are compared whole, so a switch on `deposit` alone doesn't turn off a row that asks for
   * `deposit.x`.
   */
  isOff: (key: string) => boolean;
};

/** The recent methods as choices, with the page that each leads to. */
export function choicesOf(methods: RecentDepositMethod[], { interbank, isOff }: Situation): Choice[] {
  return methods.flatMap((method) => {
    if (method.type !== K_TYPE_INTERBANK) return choiceOf(method, isOff);
    // Only a known absence or maintenance removes the row. While `interbank` is undefined the row
    // stays, without a maximum, so guests see it too.
    if (interbank === null || (interbank && isOff(`deposit.${interbank.bank_id}`))) return [];
    return {
      id: K_TYPE_INTERBANK,
      name: '',
      logoUrl: K_LOGO_INTERBANK_URL,
      state: 'open',
      maximum: interbank?.maximum_amount,
      testID: 'btn-interbank-transfer',
      open: () => void navigationService.push('TopupInterBankScreen'),
    };
  });
}

function choiceOf(method: RecentDepositMethod, isOff: Situation['isOff']): Choice {
  const { channel, channel_name, logo_url: logoUrl, maximum_amount, type } = method;
  const isEWallet = type === K_TYPE_EWALLET || type === K_EWALLET_TYPE_QRIS;
  const isBCA = channel.toLowerCase() === K_EWALLET_TYPE_BCA;
  const hasOwnAmount = isBCA && type === K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT_V2;
  // E-wallets have a key space of their own: channel `x` asks for `deposit.ewallet.x` as an
  // e-wallet and for `deposit.x` as a bank.
  const isInMaintenance = isOff(isEWallet ? `deposit.ewallet.${channel}` : `deposit.${channel}`);

  const open = () => {
    if (isEWallet) {
      // For QRIS the type is handed on instead of the channel, as the next page is told what to
      // charge by `type`.
      const eWallet = type === K_EWALLET_TYPE_QRIS ? K_EWALLET_TYPE_QRIS : channel;
      const screen = channel === K_EWALLET_TYPE_JENIUS_PAY ? 'TopupViaJeniusScreen' : 'TopupViaEWalletScreen';
      return void navigationService.push(screen, { logoUrl, type: eWallet });
    }
    if (hasOwnAmount) return void navigationService.push('TopupViaBCAScreen', { logoUrl });
    // Reached only by banks whose channel is another one but whose name contains this bank's: they
    // go to the interbank page, with a flag.
    if (!isBCA && channel_name.toLowerCase().includes(K_EWALLET_TYPE_BCA)) {
      return void navigationService.push('TopupInterBankScreen', { isBCA: true });
    }
    return void navigationService.push('TopupDetailScreen', { bankID: channel, logoUrl });
  };
  // Maintenance wins over closing hours, which concern only the method with its own amount.
  return {
    id: `${type} ${channel}`,
    name: (type === K_TYPE_EWALLET && getNameByEWalletType(channel)) || channel_name,
    logoUrl,
    state: isInMaintenance ? 'maintenance' : hasOwnAmount && isBCAClosed() ? 'closed' : 'open',
    maximum: isEWallet ? undefined : maximum_amount,
    testID: `btn-${channel || 'bank'}`,
    open,
  };
}
