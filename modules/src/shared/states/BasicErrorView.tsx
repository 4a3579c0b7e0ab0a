import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { HelpCenterTouchableCard } from '../maintenance/HelpCenterTouchableCard';
import { MaintenanceIcon } from '../maintenance/MaintenanceIcon';
import { StyledScrollView } from '../screen/lists';

type Props = {
  title?: string;
  description?: string;
  retry?: () => unknown;
  /** The label of the retry button. */
  cta?: string;
};

/** In place of a page whose data could not be loaded. */
export function BasicErrorView({ title, description, retry, cta }: Props) {
  const { t } = useTranslation();
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
        <Box alignItems="center" mb="xl">
          <MaintenanceIcon aria-hidden />
        </Box>
        <Text variant="h2" textAlign="center" accessibilityRole="header">
          {title ?? t('error.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
          {description ?? t('error.description')}
        </Text>
        <Button onPress={() => void retry?.()} testID="btn-retry">
          {cta ?? t('error.button.try_again')}
        </Button>
        <Button
          variant="text-button"
          onPress={() => void navigationService.reset('MainStack')}
          my="xs"
          testID="btn-back-to-home"
        >
          {t('error.button.back_to_home')}
        </Button>
        <HelpCenterTouchableCard />
      </StyledScrollView>
    </ScreenContainer>
  );
}
