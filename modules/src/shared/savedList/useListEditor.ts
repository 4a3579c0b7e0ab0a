import { sameCustomer } from 'packages/network';
import { useState } from 'react';
import { useUnmount } from '../controls/useUnmount';
import { isSameList, type SavedList } from './savedList';

/**
 * The customer's own copy of a saved list while its editor is open. What they made of it is saved once, when they leave,
 * whichever way.
 */
export function useListEditor(
  { editable, isError, errorUpdateCount, refetch }: SavedList,
  save: (list: string[]) => void,
) {
  const [customer] = useState(sameCustomer);
  const [edited, setEdited] = useState<string[]>();
  useUnmount(() => {
    if (!edited || !editable || isSameList(edited, editable)) return;
    // A lock closes the editor as well: then this waits for them to come back.
    void customer.isBack().then((isBack) => isBack && save(edited));
  });
  return { list: { data: edited ?? editable, isError, errorUpdateCount, refetch }, edit: setEdited };
}
