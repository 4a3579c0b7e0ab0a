import { Cell } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';

type Props = { icon: ReactNode; title: string; currencyGroup: string };

/** The way of receiving that a page is about; a press leads to the others. */
export const WayRow = ({ icon, title, currencyGroup }: Props) => (
  <Cell
    variant="cell-24"
    icon={icon}
    title={title}
    decoration={{ variant: 'icon-button' }}
    onPress={() => showReceiveNetworkList(currencyGroup)}
    testIDProps={{ cell: 'btn-choose-network' }}
  />
);
