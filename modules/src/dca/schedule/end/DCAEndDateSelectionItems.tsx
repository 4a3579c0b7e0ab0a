import { useTranslation } from 'packages/i18n';
import { Calendar } from 'packages/icons';
import { Pills } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { useEffect, useEffectEvent, useRef } from 'react';
import { PillRow } from '../PillRow';
import { SchedulePart } from '../SchedulePart';

type Props = {
  /** In words; nothing for a plan that runs until it is stopped. */
  endDate?: string;
  /** Parts of the schedule on which the end date stands: when one changes, the end date goes. */
  day?: number;
  interval?: number;
  onWithEndDatePress: () => void;
  onWithoutEndDatePress: () => void;
};

/** Until when a plan runs. */
export function DCAEndDateSelectionItems({ endDate = '', day, interval, ...on }: Props) {
  const { t } = useTranslation();
  const last = useRef({ day, interval });
  const clear = useEffectEvent(on.onWithoutEndDatePress);
  useEffect(() => {
    if (last.current.day === day && last.current.interval === interval) return;
    last.current = { day, interval };
    clear();
  }, [day, interval]);
  return (
    <SchedulePart title={t('dca.input.valid_until.section_title')}>
      <PillRow>
        <Pills
          selected={!endDate}
          onPress={on.onWithoutEndDatePress}
          {...createTestProps('btn-choose-indefinite-date')}
        >
          {t('dca.confirmation.active.indefinite.value')}
        </Pills>
        <Pills
          selected={Boolean(endDate)}
          LeftIcon={Calendar}
          onPress={on.onWithEndDatePress}
          {...createTestProps('btn-choose-date')}
        >
          {endDate || t('dca.input.choose_date.pill')}
        </Pills>
      </PillRow>
    </SchedulePart>
  );
}
