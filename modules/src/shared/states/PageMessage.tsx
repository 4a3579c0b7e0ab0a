import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { HelpCenterTouchableCard } from '../maintenance/HelpCenterTouchableCard';
import { MaintenanceIcon } from '../maintenance/MaintenanceIcon';

type Props = {
  title: string;
  description: string;
  /** The buttons. */
  children: ReactNode;
};

/** In place of a page that can't be shown: why, what can be done about it, and where to find help. */
export const PageMessage = ({ title, description, children }: Props) => (
  <ScreenContainer safeAreaTop={false}>
    <StyledScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
      <Box alignItems="center" mb="xl">
        <MaintenanceIcon aria-hidden />
      </Box>
      <Text variant="h2" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {description}
      </Text>
      {children}
      <HelpCenterTouchableCard />
    </StyledScrollView>
  </ScreenContainer>
);
