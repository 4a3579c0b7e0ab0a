/*
 * Shows the notices about money under a row of pills that narrow them to one product area. The
 * queries for Pro and Web3 serve only to tell whether those pills have anything behind them. The
 * chosen key goes down to Notices, which asks for that type itself.
 */
import { useState } from 'react';
import { products } from './labels';
import { Notices } from './Notices';
import { ProductPills } from './ProductPills';
import { useQueryInbox } from './useQueryInbox';

/** Notices about the customer's money. Areas without any have no pill. */
export function ActivityTab() {
  const [selected, setSelected] = useState('all');
  const all = useQueryInbox({ product_type: 'all' });
  const pro = useQueryInbox({ product_type: 'pro' });
  const web3 = useQueryInbox({ product_type: 'web3' });
  const isShown: Record<string, boolean> = {
    all: true,
    retail: true,
    pro: !!pro.data?.length,
    web3: !!web3.data?.length,
  };
  // Once another pill is chosen the row stays whatever the answers are, so there is a way back to
  // all.
  const head =
    selected !== 'all' || all.data?.length ? (
      <ProductPills options={products.filter(({ key }) => isShown[key])} selected={selected} onSelect={setSelected} />
    ) : undefined;
  // The key mounts a new list for each pill, so no scroll position passes from one to the next.
  return <Notices key={selected} type={selected} hasProducts head={head} />;
}
