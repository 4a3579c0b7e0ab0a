/*
 * Draws the native switch in the colours of the theme, which come after the caller's props and so
 * win. `onChange` gets the new boolean, not an event, because it is passed on as `onValueChange`.
 */
import { useTheme } from 'packages/tessel-ui';
import { Switch as NativeSwitch, type SwitchProps as NativeSwitchProps } from 'react-native';

export type SwitchProps = Omit<NativeSwitchProps, 'onChange'> & { onChange?: (value: boolean) => void };

/** The caller keeps the value. */
export function Switch({ onChange, ...props }: SwitchProps) {
  const { colors } = useTheme();
  return (
    <NativeSwitch
      {...props}
      thumbColor="#f2f2f5"
      trackColor={{ false: colors.lightSecondary, true: colors.productPrimary }}
      ios_backgroundColor={colors.lightSecondary}
      onValueChange={onChange}
    />
  );
}

export { Switch as SwitchBase };
