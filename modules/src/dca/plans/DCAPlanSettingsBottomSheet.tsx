/*
 * Fills the sheet that opens from a plan's card with rows to pause or resume, edit and delete.
 * Each action closes the sheet first and then goes on without it: to a callback from the props, to
 * the form, or to a popup that asks once more. The sheet changes no plan itself and waits for no
 * result.
 */
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Edit, PauseCircle, PlayCircle, Trash } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { DCAPlan } from '../records';
import { hasEnded } from '../schedule/hasEnded';

type Props = {
  plan: DCAPlan;
  /** As its card has it. */
  name: string;
  close: () => void;
  /**
   * `isPaused` is the state wanted, not the one the plan is in.
   */
  setPaused: (id: string, isPaused: boolean) => Promise<unknown>;
  remove: (id: string) => Promise<unknown>;
};

/** What can be done with a plan from a list. */
export function DCAPlanSettingsBottomSheet({ plan, name, close, setPaused, remove }: Props) {
  const { t } = useTranslation();
  const { id, asset, status, schedule } = plan;
  // Any status but "paused" counts as running here, so one the app doesn't know is offered a
  // pause.
  const isPaused = status === 'paused';
  const changeState = () => {
    close();
    void setPaused(id, !isPaused);
  };
  // The `id` goes along with the asset's code, since several plans can buy the same asset.
  const edit = () => {
    close();
    void navigationService.push('DCACreateScreen', { id, currencyGroup: asset });
  };
  const askToDelete = () => {
    close();
    void PopupService.show({
      type: 'danger',
      title: t('dca.delete.bottom_sheet.title', { currency: name }),
      description: t('dca.delete.bottom_sheet.desc'),
      confirmText: t('dca.delete_schedule.cta'),
      cancelText: t('dca.delete.bottom_sheet.cta2'),
      // Deletion starts here and nowhere else in the sheet; cancelling leaves the plan as it was.
      onConfirm: () => void remove(id),
    });
  };
  // A plan that has ended loses the row for pausing and resuming, but can still be edited and
  // deleted.
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" px="m" mb="xs" accessibilityRole="header">
        {t('dca.asset_page.header', { currency: name })}
      </Text>
      {!hasEnded(schedule) && (
        <Row
          Icon={isPaused ? PlayCircle : PauseCircle}
          text={t(isPaused ? 'dca.schedule.bottom_sheet.resume.label' : 'dca.schedule.bottom_sheet.pause.label')}
          onPress={changeState}
          testID={isPaused ? 'btn-resume-dca' : 'btn-pause-dca'}
        />
      )}
      <Row Icon={Edit} text={t('dca.schedule.bottom_sheet.edit.label')} onPress={edit} testID="btn-edit-dca" />
      <Row
        Icon={Trash}
        color="alertDanger"
        text={t('dca.schedule.bottom_sheet.delete.label')}
        onPress={askToDelete}
        testID="btn-delete-dca"
      />
    </Box>
  );
}

type RowProps = { Icon: IconComponent; text: string; color?: ColorToken; onPress: () => void; testID: string };

/**
 * One colour token serves both icon and text, so a row such as deletion turns red as a whole.
 * `onPress` and `testID` pass through to the list row.
 */
function Row({ Icon, text, color = 'inkPrimary', ...props }: RowProps) {
  const { colors } = useTheme();
  return (
    <SettingsListRow {...props}>
      <Box flexDirection="row" alignItems="center" gap="s" py="xxxs">
        <Icon width={24} height={24} color={colors[color]} aria-hidden />
        <Text color={color}>{text}</Text>
      </Box>
    </SettingsListRow>
  );
}
