import {
  KeyboardAvoidingView as PlatformAvoidingView,
  KeyboardAwareScrollView as PlatformAwareScrollView,
} from 'packages/platform/keyboard';
import { useTheme } from 'packages/tessel-ui';
import { type BoxStyleProps, splitStyleProps } from 'packages/tessel-ui/styleProps';
import type { ComponentProps } from 'react';

/** Spacing, borders and colours by token, as on a `Box`. */
function useTokens<Props extends object>({ style, ...props }: Props & { style?: unknown }) {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  return { ...rest, style: [own, style] };
}

type AvoidingProps = BoxStyleProps & ComponentProps<typeof PlatformAvoidingView>;

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingView = (props: AvoidingProps) => (
  <PlatformAvoidingView
    {...({ behavior: 'padding', ...useTokens(props) } as ComponentProps<typeof PlatformAvoidingView>)}
  />
);

type AwareProps = BoxStyleProps & ComponentProps<typeof PlatformAwareScrollView>;

/** Scrolls the field that is being typed in above the keyboard. */
export const KeyboardAwareScrollView = (props: AwareProps) => (
  <PlatformAwareScrollView
    {...({ keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'always', ...useTokens(props) } as ComponentProps<
      typeof PlatformAwareScrollView
    >)}
  />
);
