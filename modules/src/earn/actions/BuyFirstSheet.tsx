/*
 * Tells a customer without the asset what is needed, and offers the way to its market page or out
 * of the sheet. The caller supplies the title, the message and the means to close; the button
 * texts come from here.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  close: () => void;
  currencyGroup: string;
  title: string;
  /** How much it takes. */
  children: ReactNode;
};

/** Leads to the page of an asset that the customer has nothing of. */
export function BuyFirstSheet({ close, currencyGroup, title, children }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={title} detail={children}>
      <Button
        onPress={() => {
          // The sheet goes first, so that it doesn't stay open over the page pushed next.
          close();
          void navigationService.push('MarketDetailScreen', { currencyGroup });
        }}
      >
        {t('earn.top_up.no_balance.popup.cta1', { currency: currencyGroup })}
      </Button>
      <Button variant="text-button" onPress={close}>
        {t('earn.top_up.no_balance.popup.cta2')}
      </Button>
    </SheetMessage>
  );
}
