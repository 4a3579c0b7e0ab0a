/*
 * Settles which bank account gets the payouts, with a small stack of views inside one page: a
 * registered account to confirm, a list to pick from and a form to fill in. The outer component
 * waits for the banks and the customer's accounts and hands on the first copy of both. The inner
 * one picks the first view from that copy and from the answers already in the form. Choosing an
 * account in any view writes the same three answers: bank, bank_account_number and bank_id.
 */
import { ChoiceField, LockedField, TextField } from 'modules/identity/ekyc/form/public';
import { useFormContext } from 'modules/shared/form/form';
import {
  type Bank,
  filterNotRejectedBanks,
  K_WITHDRAW_TYPE_BANK,
  PayoutCard,
  type UserBank,
  useQueryBanks,
  useQueryUserBanks,
} from 'modules/user/bank/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_USER_BANK_ACCOUNTS } from 'packages/tracking/events';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Answers } from '../answers';
import { known, type PageProps, VerificationPage } from '../VerificationPage';

type Props = PageProps & {
  /** The customer's verified name. */
  holder: string;
  /** After a rejection no account is proposed again. */
  isRejected: boolean;
};

/** Where payouts go. */
export function BankAccountPage(props: Props) {
  const { t } = useTranslation();
  const lists = combineQueries([useQueryBanks(), useQueryUserBanks()], (banks, accounts) => ({ banks, accounts }));
  // Fills the form once: what is refreshed later changes no answer.
  const [start, setStart] = useState(lists.data);
  // Setting state while rendering makes React render again at once with the lists; the check on
  // start keeps this from looping.
  if (!start && lists.data) setStart(lists.data);
  if (start) return <Account {...props} {...start} />;
  return (
    <VerificationPage {...props} subtitle={t('pro.futures.kyc.bank_acc.desc')} hasNoButton>
      <Section of={lists} />
    </VerificationPage>
  );
}

type View = 'registered' | 'list' | 'form';

function Account({
  banks,
  accounts,
  holder,
  isRejected,
  onBack,
  ...page
}: Props & { banks: Bank[]; accounts: UserBank[] }) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { getValues, setValue } = useFormContext<Answers>();
  const bankOf = (account: UserBank) => banks.find(({ bank_id }) => bank_id === account.bank_id);
  // Accounts whose bank isn't among the banks are dropped, so bankOf finds a bank for each account
  // that can be shown or chosen.
  const usable = filterNotRejectedBanks(accounts).filter(bankOf);
  const approved = usable.filter(({ verification_status }) => verification_status === 'approved');

  // Decided once, on mounting. If the form already has a bank, only the approved account with its
  // bank_id fits: with accounts 7 and 9 and a bank_id of 9, account 9 shows, and with an id that
  // fits neither, none does. A form without a bank gets the first approved account, except after a
  // rejection.
  const [registered] = useState(() => {
    const { bank, bank_id } = getValues();
    if (bank) return approved.find(({ id }) => id === bank_id);
    return isRejected ? undefined : approved[0];
  });
  // The list comes first in one case only: there are approved accounts, the form has no bank yet,
  // and a rejection keeps any from being proposed.
  const [views, setViews] = useState<View[]>(() => {
    if (registered) return ['registered'];
    return getValues('bank') || approved.length === 0 ? ['form'] : ['list'];
  });
  // The stack is never empty: it starts with one view, and going back removes one only while there
  // are more.
  const view = views.at(-1)!;

  // Without an account this empties the three answers. Mind the two ids: the bank_id inside bank
  // is the bank's, while the answer bank_id holds the id of the customer's account.
  const choose = (account?: UserBank) => {
    const bank = account && bankOf(account);
    setValue('bank', (bank && { name: bank.name, bank_id: bank.bank_id }) as Answers['bank']);
    setValue('bank_account_number', account?.account_number ?? '');
    setValue('bank_id', account?.id ?? '');
  };
  // Runs when the view changes, yet reads the current values. Coming back to the registered
  // account chooses it again, which replaces whatever was picked or typed in the views above it.
  const onView = useEffectEvent(() => {
    if (view === 'registered') choose(registered);
    if (view === 'list') tracking.logEvent(K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_USER_BANK_ACCOUNTS);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that another one shows
  useEffect(onView, [view]);

  const edit = (account?: UserBank) => {
    choose(account);
    setViews([...views, 'form']);
  };
  // Back walks through the views before it leaves the page: from registered, list, form it goes to
  // the list, then to the registered account, and only then calls the page's own onBack.
  const frame = { ...page, onBack: views.length > 1 ? () => setViews(views.slice(0, -1)) : onBack };
  const holderField = (
    <LockedField label={t('pro.futures.kyc.info.acc_name.label')} value={holder} testID="input-bank-account-name" />
  );

  if (view === 'list') {
    return (
      <VerificationPage {...frame} title={t('pro.futures.kyc.bank_acc.select.title')} hasNoButton>
        <Box mb="m" testID="list-bank-name">
          {usable.map((account) => (
            <PayoutCard
              key={account.id}
              payout={{ ...account, type: K_WITHDRAW_TYPE_BANK }}
              onPress={() => edit(account)}
              isOnlyNamed
            />
          ))}
        </Box>
        <Button variant="secondary" onPress={() => edit()} testID="btn-register-bank-account">
          {t('pro.futures.kyc.register_another_bank.cta')}
        </Button>
      </VerificationPage>
    );
  }
  // This view is only ever put on the stack when an account was found; the second check tells the
  // compiler so.
  if (view === 'registered' && registered) {
    return (
      <VerificationPage {...frame} subtitle={t('pro.futures.kyc.bank_acc.desc')}>
        <Box bg="canvasSecondary" borderRadius="s" p="m" alignItems="flex-start">
          <Text variant="label12" color="inkSecondary">
            {t('pro.futures.kyc.info.registered_acc.label')}
          </Text>
          <Text variant="label14" fontFamily="Inter-SemiBold" mt="xxs" testID="lbl-registered-bank-name">
            {bankOf(registered)?.name}
          </Text>
          <Text variant="label14" testID="lbl-registered-bank-account-number">
            {registered.account_number}
          </Text>
          <Text variant="label14" testID="lbl-registered-bank-account-name">
            {holder}
          </Text>
          <Button
            variant="text-button"
            px="none"
            onPress={() => setViews([...views, 'list'])}
            testID="btn-change-bank-account"
          >
            {t('pro.futures.kyc.info.diff_acc.cta')}
          </Button>
        </Box>
      </VerificationPage>
    );
  }
  return (
    <VerificationPage {...frame} subtitle={t('pro.futures.kyc.bank_acc.desc')}>
      <ChoiceField
        name="bank"
        label={t('pro.futures.kyc.info.bank_name.label')}
        of={known(banks.map(({ name, bank_id }) => ({ name, bank_id })))}
        hasSearch
        testID="dropdown-bank-name"
      />
      <TextField
        name="bank_account_number"
        label={t('pro.futures.kyc.info.acc_number.label')}
        clean={(text) => text.replace(/\D/g, '')}
        keyboardType="phone-pad"
        testID="input-bank-account-number"
      />
      {holderField}
      <Text variant="label12" color="inkSecondary">
        {t('pro.futures.kyc.info.acc_name.error.disclaimer')}
      </Text>
    </VerificationPage>
  );
}
