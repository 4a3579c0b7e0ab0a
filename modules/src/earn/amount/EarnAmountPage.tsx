import type { SupportedCurrency } from 'modules/coins/public';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import type { ComponentType } from 'react';
import { useEarnAsset } from './useEarnAsset';

export type EarnFormProps = Omit<ReturnType<typeof useEarnAsset>, 'asset'> & { wallet: SupportedCurrency };

/** A form for an amount of a coin, as soon as it is known that there is such a coin. */
export function EarnAmountPage({ currencyGroup, Form }: { currencyGroup: string; Form: ComponentType<EarnFormProps> }) {
  const { asset, ...earn } = useEarnAsset(currencyGroup);
  return (
    <Section
      of={asset}
      loading={<LoadingCircle style={{ flex: 1 }} />}
      empty={<EmptySearchComponent searchValue={currencyGroup} />}
    >
      {(wallet) => wallet && <Form wallet={wallet} {...earn} />}
    </Section>
  );
}
