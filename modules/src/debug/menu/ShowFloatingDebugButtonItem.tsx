/*
 * Ties a switch to the same cached value that the floating button reads, so turning it on brings
 * back a button hidden by its badge. Until there is a value, it shows off.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { ToolRow } from './ToolRow';
import { useMutateDebugFloatingButtonVisibility, useQueryDebugFloatingButtonVisibility } from './visibility';

const LABEL = 'Show Floating Debug Button';

export function ShowFloatingDebugButtonItem() {
  const { data: isVisible } = useQueryDebugFloatingButtonVisibility();
  const { mutate } = useMutateDebugFloatingButtonVisibility();
  return (
    <ToolRow label={LABEL}>
      <Switch accessibilityLabel={LABEL} value={isVisible ?? false} onChange={(isOn) => mutate({ isVisible: isOn })} />
    </ToolRow>
  );
}
