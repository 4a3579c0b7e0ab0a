/*
 * Leads a customer with a verified identity through the form for futures, page by page. The record
 * of the exchange and the local draft are merged into one set of starting answers, which fills a
 * single form shared by all pages. Changes and page moves write the draft back, and the last page
 * sends everything as pending. Once the exchange reports the data as pending or approved, the form
 * gives way to the result screen.
 */
import { readBirthDate } from 'modules/identity/ekyc/form/public';
import { KYCIcon, useProAuthGuardCallback } from 'modules/identity/public';
import { Form, useForm } from 'modules/shared/form/form';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { useApproved } from 'packages/account/useVerified';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box, Button } from 'packages/tessel-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import type { PerpsKYCRecord } from '../kyc/record';
import { usePerpsKYC } from '../kyc/usePerpsKYC';
import { type Answers, answerRules, answersOf, latestOf, openFields, payloadOf, storedChoices } from './answers';
import { type Choices, type Find, useQueryChoices } from './choices';
import { deletePerpsKYCDraft, readLastPage, readPerpsKYCDraft, saveLastPage, savePerpsKYCDraft } from './draft';
import { BankAccountPage } from './pages/BankAccountPage';
import { EmergencyContactPage } from './pages/EmergencyContactPage';
import { JobPage } from './pages/JobPage';
import { PerpsKYCTnCAgreement } from './pages/PerpsKYCTnCAgreement';
import { MissingDataPage, PersonalPage } from './pages/PersonalPages';
import { ResidencePage } from './pages/ResidencePage';
import { K_PERPS_KYC_FORM_STEPS, type PerpsKYCPage, stepOf } from './steps';
import { useSubmitPerpsKYC } from './useSubmitPerpsKYC';

/** The data that futures need, on top of a verified identity. */
export default function PerpsKYCMainScreen() {
  const { isVerified, state } = useApproved(null);
  // Once begun it goes on, whatever is refreshed meanwhile.
  const [wasVerified, setWasVerified] = useState(isVerified);
  // Setting state while rendering makes React render again at once, before the children. The
  // `!wasVerified` check ends this after one round; without it the render would loop.
  if (isVerified && !wasVerified) setWasVerified(true);
  if (wasVerified) return <Verification />;
  return (
    <Section
      of={state}
      loading={<Waiting />}
      failed={(retry) => <BasicErrorView retry={retry} />}
      empty={<IdentityFirst />}
    />
  );
}

const Waiting = () => (
  <ScreenContainer>
    <Box flex={1} alignItems="center" justifyContent="center">
      <LoadingCircle />
    </Box>
  </ScreenContainer>
);

function IdentityFirst() {
  const { t } = useTranslation();
  const verify = useProAuthGuardCallback();
  return (
    <ResultScreen
      isQuiet
      isOnTheWay
      safeAreaTop={false}
      mark={<KYCIcon />}
      title={t('kyc-blocker.tray.title')}
      text={t('pro.futures.kyc-blocker.tray.desc')}
    >
      <Button onPress={() => void verify()}>{t('kyc-blocker.button.verify')}</Button>
    </ResultScreen>
  );
}

type Start = { record: PerpsKYCRecord; latest: PerpsKYCRecord; choices: Choices; find: Find };

function Verification() {
  const { record } = usePerpsKYC();
  // The function is passed, not called, so the draft is read once on mount. What the form saves
  // later doesn't flow back into `latest`.
  const [draft] = useState(readPerpsKYCDraft);
  const latest = record.data && latestOf(record.data, draft);
  // The lists depend on the record, because the stored choices are passed along with the request.
  // Until the record has loaded, the argument is undefined.
  const lists = useQueryChoices(latest && storedChoices(latest));
  const needed = combineQueries(
    [record, lists],
    (record, lists): Start => ({
      record,
      latest: latestOf(record, draft),
      ...lists,
    }),
  );
  // The form is filled once: a list or a record that is refreshed changes no answer.
  const [start, setStart] = useState(needed.data);
  // Only the first complete data is taken. After that `start` is set and later results are
  // ignored, so the form below isn't filled again under the customer's hands.
  if (!start && needed.data) setStart(needed.data);
  return (
    <Section of={{ ...needed, data: start }} loading={<Waiting />} failed={(retry) => <BasicErrorView retry={retry} />}>
      {(start) => {
        // The exchange may have got the answers from another device since then.
        const status = (record.data ?? start.record).kyc_futures?.status;
        // The status is read from the live record, so a refresh can replace the form midway. A
        // rejected, drafted or absent status keeps the form open.
        return status === 'pending' || status === 'approved' ? <Decided status={status} /> : <Wizard {...start} />;
      }}
    </Section>
  );
}

/**
 * Draws nothing. Its work is a side effect and so sits in an effect: the draft goes first, as it
 * would otherwise lie over the exchange's data at the next visit, then the result screen takes
 * over.
 */
function Decided({ status }: { status: 'pending' | 'approved' }) {
  const giveWay = useGiveWay();
  useEffect(() => {
    deletePerpsKYCDraft();
    giveWay('PerpsKYCResultScreen', { bankStatus: status });
  }, [giveWay, status]);
  return null;
}

function Wizard({ record, latest, choices, find }: Start) {
  const identity = record.kyc_data ?? {};
  // Judged by the exchange's record and not by the draft. If drafted answers counted, the page
  // would vanish for a customer who returns after filling it in, and they could no longer correct
  // it there.
  const isIdentityWhole = Boolean(identity.pob && identity.gender && readBirthDate(identity.dob));
  const pages = K_PERPS_KYC_FORM_STEPS.map(({ name }) => name).filter(
    (name) => name !== 'personal-info-kyc-missing-data' || !isIdentityWhole,
  );
  const form = useForm<Answers>({ schema: answerRules, mode: 'onTouched', defaultValues: answersOf(latest, find) });
  const { getValues, setValue, watch, handleSubmit } = form;

  // Finds the first page with an open field, in page order. With nothing open it is the agreement.
  const firstOpen = (): PerpsKYCPage => {
    const open = openFields(getValues());
    return pages.find((page) => stepOf(page).formFields.some((field) => open.has(field))) ?? 'tnc-agreement';
  };
  // Whoever comes back goes on where they left, unless something before that is open.
  const [page, setPage] = useState<PerpsKYCPage>(() => {
    const last = pages.find((name) => name === readLastPage()) ?? pages[0]!;
    // The smaller index wins. Someone who left on index 4 with a gap on index 2 resumes at 2;
    // someone who left on 1 while the first gap is on 4 resumes at 1. An unknown or missing stored
    // page counts as the first one.
    return pages[Math.min(pages.indexOf(last), pages.indexOf(firstOpen()))]!;
  });
  const save = () => savePerpsKYCDraft(payloadOf(getValues(), 'drafted'));
  // Saves before the page changes, so the draft is up to date even when nothing was edited on the
  // page.
  const goTo = (next: PerpsKYCPage) => {
    save();
    saveLastPage(next);
    setPage(next);
  };

  // An effect event sees the current `save` without being a dependency, so the subscription below
  // isn't renewed on each render. The `bank_id` set here isn't one of the names tested, so this
  // can't trigger itself.
  const onAnswer = useEffectEvent((name: string | undefined, isByHand: boolean) => {
    // With another bank or number it is no longer the saved account.
    if (isByHand && (name === 'bank' || name === 'bank_account_number')) setValue('bank_id', '');
    save();
  });
  useEffect(() => {
    const { unsubscribe } = watch((_answers, { name, type }) => onAnswer(name, type === 'change'));
    return unsubscribe;
  }, [watch]);

  const submit = useSubmitPerpsKYC();
  // Validates the whole form, not just the visible page. If a rule fails, nothing is sent and the
  // customer lands on the first page that has a gap.
  const send = handleSubmit(
    () => submit(payloadOf(getValues(), 'pending')),
    () => goTo(firstOpen()),
  );

  const index = pages.indexOf(page);
  // On the first page the index is -1, which gives undefined, and so `onBack` is undefined too.
  const previous = pages[index - 1];
  const moves = {
    page,
    onBack: previous && (() => goTo(previous)),
    // On the last page there is no next entry, so the fallback stays where it is.
    onNext: () => goTo(pages[index + 1] ?? page),
  };
  const isRejected = record.kyc_futures?.status === 'rejected';
  const content = () => {
    switch (page) {
      case 'personal-info-complete-data':
        return (
          <PersonalPage
            {...moves}
            choices={choices}
            reason={isRejected ? record.kyc_futures?.verification_notes : undefined}
          />
        );
      case 'personal-info-kyc-missing-data':
        return <MissingDataPage {...moves} choices={choices} identity={identity} />;
      case 'residential-info':
        return <ResidencePage {...moves} choices={choices} />;
      case 'emergency-contact':
        return <EmergencyContactPage {...moves} choices={choices} />;
      case 'job-info':
        return <JobPage {...moves} choices={choices} />;
      case 'bank-account-info':
        return (
          <BankAccountPage {...moves} holder={identity.full_name ?? identity.fullname ?? ''} isRejected={isRejected} />
        );
      // Takes whichever page has no case above, which is the agreement. It gets the answers as a
      // draft payload; the status pending is set only in `send`.
      default:
        return (
          <PerpsKYCTnCAgreement
            payload={payloadOf(getValues(), 'drafted')}
            onBack={() => goTo('bank-account-info')}
            onSubmit={() => void send()}
          />
        );
    }
  };
  return <Form {...form}>{content()}</Form>;
}
