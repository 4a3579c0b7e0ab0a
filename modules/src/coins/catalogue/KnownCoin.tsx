import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import type { ReactNode } from 'react';
import type { SupportedCurrency } from './api';
import { useQueryWallets } from './queries';

type Props = {
  /** As a link wrote it. */
  code: string;
  /** Also for a coin that is only announced. */
  isAllowUpcoming?: boolean;
  children: (coin: SupportedCurrency) => ReactNode;
};

/** What a page has to show of a coin, once it is known that there is one of that name. Rupiah are none. */
export function KnownCoin({ code, isAllowUpcoming, children }: Props) {
  const catalogue = useQueryWallets(isAllowUpcoming);
  const currencyGroup = code.toUpperCase();
  const coin = catalogue.data?.find((known) => known.currencyGroup === currencyGroup && currencyGroup !== 'IDR');
  return (
    <Section
      of={{ ...catalogue, data: catalogue.data && (coin ?? null) }}
      loading={<LoadingCircle style={{ flex: 1 }} />}
      failed={(retry) => <BasicErrorView retry={retry} />}
      empty={<EmptySearchComponent searchValue={currencyGroup} />}
    >
      {(known) => known && children(known)}
    </Section>
  );
}
