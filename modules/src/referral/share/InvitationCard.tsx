/*
 * Draws a card with the logo and store icons on top, the caller's content in the middle and a
 * shared section below. `viewRef` points at the inner box, so a picture taken through it leaves
 * out the outer border.
 */
import { Apple, DovraLogo, PlayStore } from 'packages/icons';
import { Box, useTheme } from 'packages/tessel-ui';
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { ReferralImageSection } from './ReferralImageSection';

type Props = { viewRef: Ref<View>; children: ReactNode; testID: string };

/** The frame of a picture that travels to friends: who sends it, and how they follow. */
export function InvitationCard({ viewRef, children, testID }: Props) {
  const { colors } = useTheme();
  // `collapsable={false}` keeps Android from flattening the inner box away, which would leave the
  // ref without a native view.
  return (
    <Box borderWidth={0.5} borderColor="outline" borderRadius="s" overflow="hidden">
      <Box ref={viewRef} bg="canvasPrimary" collapsable={false} testID={testID}>
        <Box flexDirection="row" alignItems="center" gap="xs" px="m" pt="m">
          <Box flex={1} alignItems="flex-start">
            <DovraLogo width={75} height={15} />
          </Box>
          <Apple width={20} height={20} color={colors.inkSecondary} aria-hidden />
          <PlayStore width={20} height={20} color={colors.inkSecondary} aria-hidden />
        </Box>
        <Box height={216} p="m" justifyContent="center">
          {children}
        </Box>
        <ReferralImageSection />
      </Box>
    </Box>
  );
}
