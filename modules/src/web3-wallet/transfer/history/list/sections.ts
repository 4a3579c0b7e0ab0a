import { byDay } from 'modules/records/public';
import { mapStatus, type W3WHistoryItem } from 'modules/web3-wallet/core/public';

const isUnderWay = ({ transaction }: W3WHistoryItem) => {
  const { isInprogress, isCancelling } = mapStatus(transaction.transaction_status);
  return isInprogress || isCancelling;
};

/** What is under way first, whatever its day, and below it all that is over, by its days. */
export function toSections(items: W3WHistoryItem[], underWayTitle: string) {
  const underWay = items.filter(isUnderWay);
  const over = items.filter((item) => !isUnderWay(item));
  const days = byDay(over, ({ transaction }) => transaction.created_at);
  return [...(underWay.length ? [{ title: underWayTitle.toUpperCase(), data: underWay }] : []), ...days].map(
    (section) => ({ ...section, key: section.title }),
  );
}
