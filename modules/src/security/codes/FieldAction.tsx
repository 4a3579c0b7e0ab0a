import { Text, TouchableOpacity } from 'packages/tessel-ui';

type Props = { isDisabled?: boolean; onPress: () => void; testID: string; children: string };

/** A word at the end of a field that does something for it. */
export function FieldAction({ isDisabled = false, children, ...props }: Props) {
  return (
    <TouchableOpacity pl="s" minHeight={44} justifyContent="center" disabled={isDisabled} {...props}>
      <Text variant="label14" fontFamily="Inter-SemiBold" color={isDisabled ? 'inkTertiary' : 'productPrimary'}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}
