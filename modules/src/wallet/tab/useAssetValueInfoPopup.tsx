import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_VALUE_CHART_CLICK_HELP_BUTTON } from 'packages/tracking/events';

/** Explains what the value of an asset, or of all of them, counts; `total` is what the latter is called on the page. */
export function useAssetValueInfoPopup(tokenName?: string, total = 'retail.wallet.total_asset_value.label') {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const explain = (title: string, description: string) => {
    logEvent(K_TRACKING_DOVRA_VALUE_CHART_CLICK_HELP_BUTTON);
    void PopupService.show({
      title,
      description,
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  };
  const values = { token_name: tokenName };
  return {
    show: () => explain(t('wallet.total_asset.title', values), t('wallet.helper.total_asset.desc', values)),
    showTotal: () => explain(t(total), t('wallet.helper.total_wallet.desc')),
  };
}
