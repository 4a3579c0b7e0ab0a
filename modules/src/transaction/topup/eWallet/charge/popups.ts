/*
 * Words the popups for a charge that can't go on: the e-wallet refused it, or its app is missing.
 * Neither function waits for the customer's answer; what follows hangs on the callbacks given to
 * the popup. Texts are looked up at the moment of showing, so they follow the current language.
 */
import { PopupService } from 'packages/components';
import { K_URL_E_WALLET_APPS } from 'packages/config/constants';
import i18n from 'packages/i18n';
import { openAddress } from 'packages/platform/addresses';
import { createTestProps } from 'packages/utils';
import { getNameByEWalletType, K_EWALLET_TYPE_JENIUS_PAY } from '../../channels/channels';

type Why = 'account' | 'balance' | 'other';

/** The e-wallet refuses; `goBack` leads to the form, where most of it can be mended. */
export function showRefusal(type: string, why: Why, goBack: () => void): void {
  const isJenius = type === K_EWALLET_TYPE_JENIUS_PAY;
  // Only Jenius Pay has words for a particular reason. `balance` from `dana` gets the general text
  // here, while `balance` from Jenius Pay goes on below.
  if (why === 'other' || !isJenius) {
    const name = getNameByEWalletType(type);
    return void PopupService.show({
      title: i18n.t(isJenius ? 'deposit.jenius.problem.title' : 'deposit.ewallet.refused.title', { name }),
      description: i18n.t(isJenius ? 'deposit.jenius.problem.desc' : 'deposit.ewallet.refused.desc', { name }),
      confirmText: i18n.t('deposit.jenius.cashtag_not_found.cta'),
      cancelText: i18n.t('deposit.jenius.problem.cta_2'),
      onCancel: goBack,
    });
  }
  const isAccount = why === 'account';
  // There is no cancel button in this popup, so `goBack` hangs on closing it instead.
  void PopupService.show({
    title: i18n.t(isAccount ? 'deposit.jenius.cashtag_not_found.title' : 'deposit.jenius.insufficient_balance.title'),
    description: i18n.t(
      isAccount ? 'deposit.jenius.cashtag_not_found.desc' : 'deposit.jenius.insufficient_balance.desc',
    ),
    confirmText: i18n.t(isAccount ? 'deposit.jenius.cashtag_not_found.cta' : 'deposit.jenius.insufficient_balance.cta'),
    confirmButtonTestProps: createTestProps('btn-try-again'),
    showCancel: false,
    onClose: goBack,
  });
}

/** The e-wallet is paid in its own app, which this phone doesn't have. */
export function showAppMissing(type: string): void {
  // Undefined for an e-wallet without an entry; the confirm button is then left out.
  const address = K_URL_E_WALLET_APPS[type];
  const name = getNameByEWalletType(type);
  void PopupService.show({
    title: i18n.t('deposit.ewallet.not_installed.title', { name }),
    description: i18n.t('deposit.ewallet.not_installed.desc', { name }),
    showConfirm: Boolean(address),
    confirmText: i18n.t('deposit.ewallet.not_installed.cta'),
    cancelText: i18n.t('deposit.ewallet.not_installed.later'),
    // The `!` holds because the button is shown only with an address. A failure to open it is
    // swallowed.
    onConfirm: () => void openAddress(address!).catch(() => {}),
  });
}
