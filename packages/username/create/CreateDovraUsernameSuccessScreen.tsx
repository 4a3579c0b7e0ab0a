import { ScreenContainer } from 'packages/components';
import { CheckmarkRipple } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from '../queries';

export default function CreateDovraUsernameSuccessScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  return (
    <ScreenContainer bg="productPrimary" px="m" statusBarProps={{ backgroundColor: colors.productPrimary }}>
      <Box flex={1} alignItems="center" justifyContent="center">
        <CheckmarkRipple />
        <Text variant="h1" color="staticLight" textAlign="center" mt="xl" accessibilityRole="header">
          {t('addressbook.create_username.success.title', { username })}
        </Text>
        <Text variant="label14" color="staticLight" textAlign="center" mt="xs">
          {t('addressbook.create_username.success.text', { username })}
        </Text>
      </Box>
      <Button
        variant="tertiary"
        textColor="staticLight"
        highlightColor="highlightProduct"
        onPress={() => void navigationService.reset('MainScreen')}
        containerProps={{ mb: 'm' }}
        testID="btn-username-done"
      >
        {t('addressbook.create_username.success.button')}
      </Button>
    </ScreenContainer>
  );
}
