/*
 * Draws a card with one icon button for each action it is given, over a black strip that ends
 * halfway down the card. An action that is off sits in a disabled area. Presses go through
 * `Touchable`: the default one sets the identity guard from the customer's verification, and a
 * page with other rules hands in its own component with the same props.
 */
import { GuardedTouchable } from 'modules/identity/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useVerified } from 'packages/account/useVerified';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import type { TouchableBaseProps } from 'packages/tessel-ui/touchables/TouchableBase';
import type { ComponentType } from 'react';

/**
 * The strip is half of this, 36, and the card at least 72, so the black ends at the card's middle.
 * If its content makes the card taller, the strip stays at 36.
 */
const HEIGHT = 72;

type Action = {
  Icon: IconComponent;
  title: string;
  isOff?: boolean;
  /** Leads to what customers have already: that stays open to whoever is being verified again. */
  isForOwn?: boolean;
  onPress: () => void;
  testID: string;
};

type Guarded = Omit<TouchableBaseProps, 'onPress'> & Pick<Action, 'isForOwn'> & { onPress?: () => void };

/**
 * Takes `isForOwn` out, so that it doesn't reach `GuardedTouchable`. The guard falls away only
 * when both hold: `isForOwn` with `isVerified` false keeps it, and so does any other action of a
 * verified customer. It is set after the spread, so no passed prop overrides it.
 */
function ProTouchable({ isForOwn = false, ...props }: Guarded) {
  const { isVerified } = useVerified(null);
  return <GuardedTouchable {...props} withKYCGuard={!(isForOwn && isVerified)} />;
}

type Props = {
  actions: Action[];
  /** Knows who may do it. */
  Touchable?: ComponentType<Guarded>;
};

/** The ways of money in and out. It lies half on the black head above it, and half on the page. */
export function ActionBar({ actions, Touchable = ProTouchable }: Props) {
  const { colors } = useTheme();
  return (
    <Box>
      <Box position="absolute" left={0} right={0} top={0} height={HEIGHT / 2} bg="black" />
      <Box
        flexDirection="row"
        minHeight={HEIGHT}
        mx="m"
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="s"
        bg="canvasElevation"
        shadowVariant="shadowS"
      >
        {actions.map(({ Icon, title, isOff, isForOwn, onPress, testID }) => (
          <DisabledArea key={testID} flex={1} disabled={isOff}>
            <Touchable
              flex={1}
              alignItems="center"
              justifyContent="center"
              gap="xxxs"
              px="xxxs"
              isForOwn={isForOwn}
              onPress={onPress}
              testID={testID}
            >
              <Icon width={24} height={24} color={colors.inkPrimary} aria-hidden />
              <Text variant="label10" textAlign="center" numberOfLines={1}>
                {title}
              </Text>
            </Touchable>
          </DisabledArea>
        ))}
      </Box>
    </Box>
  );
}
