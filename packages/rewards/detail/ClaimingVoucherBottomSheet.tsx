import { LoadingCircleDovraLogo } from 'packages/components/loaders';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Long enough to be read where the exchange is quick. */
const CLOSE_AFTER_MS = 500;

type Props = { close: () => void; mutateAsync: () => Promise<unknown>; title?: string };

/** Claims a reward as soon as it is open, and covers the page meanwhile. */
export function ClaimingVoucherBottomSheet({ close, mutateAsync, title }: Props) {
  const { t } = useTranslation();
  // Once, also where it is drawn twice.
  const hasBegun = useRef(false);
  const begin = useEffectEvent(async () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    await mutateAsync().finally(() => setTimeout(close, CLOSE_AFTER_MS));
  });
  useEffect(() => void begin(), []);
  return (
    <SheetMessage
      image={<LoadingCircleDovraLogo />}
      title={t('reward.title.loading')}
      text={t('reward.desc.loading', { voucher: title })}
    >
      {null}
    </SheetMessage>
  );
}
