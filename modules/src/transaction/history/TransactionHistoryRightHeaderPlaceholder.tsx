import { Filter } from 'packages/icons/Filter';
import { HeaderRight, IconButton } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

/** Stands where the history puts its filter button once it has loaded, so that the header does not change then. */
export function TransactionHistoryRightHeaderPlaceholder() {
  return (
    <HeaderRight>
      <IconButton>
        <Filter {...createTestProps('icon-filter-transaction-history')} />
      </IconButton>
    </HeaderRight>
  );
}
