/*
 * Draws the buttons below a plan, chosen by its schedule and status. It keeps no state of its own:
 * a press on pause or resume sends the request, and the button changes once the plan handed in
 * does.
 */
import { useTranslation } from 'packages/i18n';
import { PauseCircle, PlayCircle } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { usePauseDCAPlan } from '../changes';
import type { DCASummary } from '../records';
import { hasEnded } from '../schedule/hasEnded';

/** Pauses or resumes a plan, and leads to its form. */
export function DCAPlanSettingMenu({ id, plan }: { id: string; plan: DCASummary }) {
  const { t } = useTranslation();
  const setPaused = usePauseDCAPlan();
  // The id makes the form change this plan instead of setting up a new one. The code is undefined
  // when the plan's first asset is gone.
  const edit = () =>
    void navigationService.push('DCACreateScreen', { id, currencyGroup: plan.assets[0]?.asset?.currencyGroup });
  // Checked before the status, so that a paused plan that has also ended offers no resume, just
  // the edit button.
  if (hasEnded(plan.schedule)) {
    return (
      <Box borderTopWidth={1} borderColor="outline" px="m" py="s">
        <Button variant="secondary" onPress={edit} testID="btn-edit">
          {t('dca.schedule.bottom_sheet.edit.label')}
        </Button>
      </Box>
    );
  }
  return (
    <Box borderTopWidth={1} borderColor="outline" px="m" py="s">
      {plan.status === 'paused' ? (
        <Button Icon={PlayCircle} onPress={() => void setPaused(id, false)} testID="btn-resume">
          {t('dca.schedule.bottom_sheet.resume.label')}
        </Button>
      ) : (
        <Button variant="secondary" Icon={PauseCircle} onPress={() => void setPaused(id, true)} testID="btn-pause">
          {t('dca.schedule.bottom_sheet.pause.label')}
        </Button>
      )}
      <Button variant="text-button" mt="xxxs" onPress={edit} testID="btn-edit">
        {t('dca.schedule.bottom_sheet.edit.label')}
      </Button>
    </Box>
  );
}
