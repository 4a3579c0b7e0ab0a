import { useProAuthGuardCallback } from 'modules/identity/public';
import { openWebViewScreen, PopupLoadingService } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_WEB, ProductType } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { useFetch } from 'packages/network';
import { BottomSheetService, Button, SnackbarService } from 'packages/tessel-ui';
import { useRef } from 'react';
import { postRegistration, type Registration, register } from './register';

type Props = { campaignId: string; name: string; close: () => void };

/** Asks once more before a customer is registered for a competition. */
export function BottomSheetRegisterTradingCompetition({ campaignId, name, close }: Props) {
  const { t } = useTranslation();
  const send = useFetch(postRegistration);
  // The sheet takes a moment to close.
  const isPressed = useRef(false);

  const join = async () => {
    await PopupLoadingService.show();
    const outcome = await register(() => send(campaignId)).finally(() => PopupLoadingService.hide());
    if (outcome === 'not_started' || outcome === 'not_found' || outcome === 'unknown') {
      SnackbarService.show({ type: 'danger', description: t(`campaign.registration.snackbar.${outcome}`) });
    } else if (outcome) {
      void BottomSheetService.show({
        renderContent: ({ close }) => <BottomSheetRegisterResult status={outcome} name={name} onClose={close} />,
      });
    }
  };
  const joinOrAsk = useProAuthGuardCallback(() => void join(), { preCallback: close, product: ProductType.RETAIL });
  const press = () => {
    if (isPressed.current) return;
    isPressed.current = true;
    joinOrAsk();
  };

  return (
    <SheetMessage
      title={t('campaign.registration.title')}
      text={t('campaign.registration.desc', { campaign_name: name })}
    >
      <Button onPress={press}>{t('campaign.registration.cta')}</Button>
      <Button variant="tertiary" onPress={close}>
        {t('campaign.registration.back.cta')}
      </Button>
    </SheetMessage>
  );
}

const results = {
  'register-success': 'registration.successful',
  'user-has-registered': 'registered',
  'campaign-expired': 'registration.closed',
} as const;

type ResultProps = { status: Extract<Registration, keyof typeof results>; name: string; onClose: () => void };

function BottomSheetRegisterResult({ status, name, onClose }: ResultProps) {
  const { t } = useTranslation();
  const isOver = status === 'campaign-expired';
  const leave = () => {
    onClose();
    if (isOver) void openWebViewScreen(`${K_LINK_WEB}/blog/categories/promo`);
  };
  return (
    <SheetMessage
      title={t(`campaign.${results[status]}.title`)}
      text={t(`campaign.${results[status]}.desc`, { campaign: name, campaign_name: name })}
    >
      <Button onPress={leave}>{t(isOver ? 'campaign.registration.closed.cta' : 'snackbar.general.button')}</Button>
    </SheetMessage>
  );
}
