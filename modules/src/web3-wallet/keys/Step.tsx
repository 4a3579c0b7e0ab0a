import { HomeHeaderV2 } from 'modules/homes/public';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { Box, Text } from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  picture: ReactNode;
  title: string;
  text: string;
  /** Between the text and the buttons. */
  children?: ReactNode;
  buttons?: ReactNode;
  /** Not where the page has another way out above it. */
  hasSwitcher?: boolean;
};

/** One step on the way to a web3 wallet. The switcher above it is a way out. */
export function Step({ picture, title, text, children, buttons, hasSwitcher = true }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} bg="canvasPrimary">
      {hasSwitcher && <HomeHeaderV2 mode={FeaturesSwitcherMode.W3W} />}
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
        <Box flex={1} minHeight={170} alignItems="center" justifyContent="center" py="m">
          {picture}
        </Box>
        <ClearOfMessages>
          <Text variant="h2" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
            {text}
          </Text>
        </ClearOfMessages>
        {children}
      </StyledScrollView>
      {buttons && (
        <Box px="m" pt="s" gap="xs" style={{ paddingBottom: bottom + 12 }}>
          {buttons}
        </Box>
      )}
    </Box>
  );
}
