/*
 * Lays out a filter form: the caller's fields scroll, while a row with two buttons stays in place
 * below them. The page holds no filter itself; resetting and applying are callbacks of the caller.
 * Applying also leaves the page, resetting doesn't, so a reset form still has to be applied to
 * have an effect.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';
import { HISTORY_FILTER_TEST_LABELS } from '../testIds';

type Props = {
  onReset: () => void;
  onApply: () => void;
  children: ReactNode;
};

/** What a history shall show. Nothing changes before it is applied. */
export function FilterPage({ onReset, onApply, children }: Props) {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.history.filter.cta') });
  // The callback runs before the way back, so whatever it stores at once is in place when the
  // history shows again. Nothing waits for the navigation to end.
  const apply = () => {
    onApply();
    void navigationService.back();
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>{children}</StyledScrollView>
      <Box flexDirection="row" gap="xs" p="m" borderTopWidth={1} borderColor="outline">
        <Button
          variant="secondary"
          containerProps={{ flex: 1 }}
          onPress={onReset}
          {...createTestProps(HISTORY_FILTER_TEST_LABELS.BTN_RESET)}
        >
          {t(' pro.history.reset.cta')}
        </Button>
        <Button containerProps={{ flex: 1 }} onPress={apply} {...createTestProps(HISTORY_FILTER_TEST_LABELS.BTN_APPLY)}>
          {t(' pro.history.apply.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
