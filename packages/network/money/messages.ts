import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { navigationService, type Place } from 'packages/navigation/navigationService';
import { SnackbarService } from 'packages/tessel-ui';
import { explain } from '../errors/reasonOf';
import type { MoneyOutcome } from './moveMoney';

/** What a message speaks of, and where more about it stands. */
export type About = {
  what: string;
  list?: Place;
  /** What there is to say of its success, if more than that. */
  success?: string;
};

/** Long enough for somebody who is busy with something else. */
const STAY_MS = 10_000;

const textOf = (outcome: MoneyOutcome<unknown> | { is: 'lost' }, { what, success }: About) => {
  if (outcome.is === 'done' && success) return success;
  if (outcome.is === 'refused') {
    return i18n.t('money_request.refused.snackbar', { what, reason: explain(outcome.error) ?? '' }).trim();
  }
  return i18n.t(`money_request.${outcome.is}.snackbar`, { what });
};

/** For a customer who is busy with something else by now, which stays as it is. `lost` has never reached the exchange. */
export function tellInPassing(outcome: MoneyOutcome<unknown> | { is: 'lost' }, about: About): void {
  const { list } = about;
  SnackbarService.show({
    type: outcome.is === 'done' ? 'success' : outcome.is === 'unknown' ? 'dark' : 'danger',
    description: textOf(outcome, about),
    duration: STAY_MS,
    isForAnyPage: true,
    ...(list &&
      outcome.is !== 'refused' &&
      !navigationService.isInView(list.name) && {
        actionText: i18n.t('money_request.see.cta'),
        onActionClick: () => void navigationService.visit(list),
      }),
  });
}

/** For a customer who has waited for the outcome, and stands before the list by now. */
export const tellThatNobodyKnows = (): void =>
  void PopupService.show({
    title: i18n.t('money_request.unknown.title'),
    description: i18n.t('money_request.unknown.desc'),
    confirmText: i18n.t('money_request.unknown.cta'),
    showCancel: false,
  });

/** Whether to do the same again, after one that has gone through unseen or may still do so. */
export async function isWantedAgain({ what, list }: About, hasGoneThrough: boolean): Promise<boolean> {
  let isWanted = false;
  const look = PopupService.show({
    title: i18n.t('money_request.again.title'),
    description: i18n.t(hasGoneThrough ? 'money_request.again.done.desc' : 'money_request.again.unknown.desc', {
      what,
    }),
    confirmText: i18n.t(list ? 'money_request.again.look.cta' : 'money_request.again.not_now.cta'),
    cancelText: i18n.t('money_request.again.repeat.cta'),
    onCancel: (isCancelButton) => {
      isWanted = isCancelButton === true;
    },
  });
  await look.then(
    () => list && navigationService.visit(list),
    () => {},
  );
  return isWanted;
}
