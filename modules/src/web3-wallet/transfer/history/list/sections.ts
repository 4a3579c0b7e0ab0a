import { byDay } from 'modules/records/public';
import { isUnderWay, type W3WHistoryItem } from 'modules/web3-wallet/core/public';

/** What is under way first, whatever its day, and below it all that is over, by its days. */
export function toSections(items: W3WHistoryItem[], underWayTitle: string) {
  const isOpen = ({ transaction }: W3WHistoryItem) => isUnderWay(transaction.transaction_status);
  const underWay = items.filter(isOpen);
  const over = items.filter((item) => !isOpen(item));
  const days = byDay(over, ({ transaction }) => transaction.created_at);
  return [...(underWay.length ? [{ title: underWayTitle.toUpperCase(), data: underWay }] : []), ...days].map(
    (section) => ({ ...section, key: section.title }),
  );
}
