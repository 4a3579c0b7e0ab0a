/*
 * Shows the sheet that asks for a renewal, with one button that starts it and one that only closes
 * the sheet. The two flags it is opened with choose the texts and nothing else; where the customer
 * is led depends on the rule, which is read here from the customer's record.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_KYC_RENEWAL_POPUP_CLICK_UPDATE } from 'packages/tracking/events';
import { KYCIcon } from '../illustrations/identityCards';
import { navigateToEKYCRenewal } from './navigateToEKYCRenewal';
import { type RenewalSheetOptions, useRenewalRule } from './renewalRule';

/**
 * The hard block wins: with both flags true its texts are shown, not those for the card. The order
 * is title, description, button label, since the component takes them apart by position.
 */
const textKeys = ({ isHardBlock, needKTPReUpload }: RenewalSheetOptions) => {
  if (isHardBlock) {
    return [
      'kyc.renewal.hardblock.bottom_sheet.title',
      'kyc.renewal.hardblock.bottom_sheet.desc',
      'kyc.renewal.bottom_sheet.cta_now',
    ] as const;
  }
  return needKTPReUpload
    ? (['re_kyc.bottom_sheet.title', 're_kyc.after.info_box.desc', 're_kyc.info_box.cta'] as const)
    : ([
        'kyc.renewal.bottom_sheet.title',
        'kyc.renewal.bottom_sheet.desc',
        'kyc.renewal.bottom_sheet.cta_now',
      ] as const);
};

export default function KYCRenewalBottomSheet({ close, ...options }: RenewalSheetOptions & { close: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const rule = useRenewalRule();
  const [title, description, cta] = textKeys(options);

  const renew = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_KYC_RENEWAL_POPUP_CLICK_UPDATE);
    // Closing comes first; navigateToEKYCRenewal cancels a sheet only if one is still visible when
    // it looks.
    close();
    void navigateToEKYCRenewal(rule);
  };

  return (
    <SheetMessage image={<KYCIcon />} title={t(title)} text={t(description)}>
      <Button onPress={renew} testID="btn-kyc-renewal">
        {t(cta)}
      </Button>
      <Button variant="tertiary" onPress={close} testID="btn-kyc-renewal-later">
        {t('general.cta.maybelater')}
      </Button>
    </SheetMessage>
  );
}
