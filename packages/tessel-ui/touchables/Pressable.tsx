import { TouchableBase, type TouchableBaseProps } from './TouchableBase';

/** Gives no feedback: its content draws the pressed look. */
export function Pressable(props: TouchableBaseProps) {
  return <TouchableBase {...props} />;
}
