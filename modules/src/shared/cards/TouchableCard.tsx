import { TouchableHighlight } from 'packages/tessel-ui';
import type { TouchableHighlightProps } from 'packages/tessel-ui/touchables/TouchableHighlight';

/** A card that is pressed as a whole: a bank, a network, a question. Every setting can be replaced. */
export function TouchableCard(props: TouchableHighlightProps) {
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      bg="canvasPrimary"
      borderColor="outline"
      borderWidth={0.5}
      borderRadius="s"
      m="xxxs"
      px="m"
      py="s"
      overflow="hidden"
      {...props}
    />
  );
}
