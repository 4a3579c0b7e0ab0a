import { useTranslation } from 'packages/i18n';
import { AddFilled } from 'packages/icons/AddFilled';
import { RemoveFilled } from 'packages/icons/RemoveFilled';
import type { ReactNode } from 'react';
import { Pressable } from '../touchables/Pressable';

interface EditButtonProps {
  isRemoving: boolean;
  /** What the row shows: a text of it names the button. */
  of: ReactNode;
  onPress?: () => void;
  testID?: string;
}

/** Adds the thing of a row to a list, or takes it off. */
export function EditButton({ isRemoving, of, onPress, testID }: EditButtonProps) {
  const { t } = useTranslation();
  const action = t(isRemoving ? 'cell.remove.label' : 'cell.add.label');
  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={typeof of === 'string' ? `${action} ${of}` : action}
      testID={testID}
      hitSlop={10}
    >
      {isRemoving ? <RemoveFilled /> : <AddFilled />}
    </Pressable>
  );
}
