import {
  KeyboardAvoidingView as PlatformAvoidingView,
  KeyboardAwareScrollView as PlatformAwareScrollView,
} from 'packages/platform/keyboard';
import { Box, useTheme } from 'packages/tessel-ui';
import { type BoxStyleProps, splitStyleProps } from 'packages/tessel-ui/styleProps';
import type { ComponentProps } from 'react';
import { useLayoutBackgroundColor } from './layoutBackground';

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

/**
 * Scrolls the field that is being typed in above the keyboard. What has to stay in reach meanwhile, such as the button of
 * a form, is its `footer`: anything else below it lies under the keyboard.
 */
export function KeyboardAwareScrollView({ footer, ...props }: AwareProps) {
  const background = useLayoutBackgroundColor();
  const all = {
    keyboardDismissMode: 'on-drag',
    keyboardShouldPersistTaps: 'always',
    bottomOffset: footer ? 24 : undefined,
    ...useTokens(props),
    footer: footer && <Box style={{ backgroundColor: background }}>{footer}</Box>,
  };
  return <PlatformAwareScrollView {...(all as ComponentProps<typeof PlatformAwareScrollView>)} />;
}
