import { useNavigation } from '@react-navigation/native';
import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { combineQueries, type QueryState } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { K_INITIAL_SCHEDULE } from '../constants';
import { useQueryDCAAssets, useQueryDCAPlans, useQueryDCASummary } from '../queries';
import { DCACreateLoadingState } from './DCACreateLoadingState';
import { PlanForm } from './PlanForm';
import { draftOf, evenShares } from './planForm';

/** Sets up a plan, or changes one. */
export default function DCACreateScreen() {
  const { route, t } = useCommonProps<'DCACreateScreen'>();
  const id = route.params?.id;
  useNavigationHeader({ navigation: useNavigation(), title: t(id ? 'dca.change_plan.header' : 'dca.new_plan.header') });
  return <ScreenContainer safeAreaTop={false}>{id ? <ChangedPlan key={id} id={id} /> : <NewPlan />}</ScreenContainer>;
}

const states = {
  loading: <DCACreateLoadingState />,
  failed: (retry: () => unknown) => <BasicErrorView retry={retry} />,
};

function ChangedPlan({ id }: { id: string }) {
  const { t } = useCommonProps();
  const { data, ...query } = useQueryDCASummary({ id });
  // What was known before may have been changed on another device since, and would be put back: also where the exchange
  // has been asked anew, and has not answered.
  const { dataUpdatedAt: at } = query;
  const [before] = useState(at);
  const [isNew, setIsNew] = useState(false);
  // It is 0 again once the date was set back: what has been read since the page opened goes on counting.
  if (!isNew && at !== 0 && at !== before) setIsNew(true);
  const summary = { ...query, data: isNew ? data : undefined };
  const plans = useQueryDCAPlans();
  // The catalogue tells the code of an asset until that leaves, the list of plans goes on.
  const hasLeft = summary.data?.assets[0]?.asset === null;
  return (
    <Section
      of={hasLeft ? combineQueries([summary, plans], (known, _plans) => known) : summary}
      {...states}
      empty={<EmptyState title={t('dca.not_found.label')} />}
    >
      {(plan) =>
        plan && (
          <PlanForm
            plan={draftOf(id, plan)}
            code={plan.assets[0]?.asset?.currencyGroup ?? plans.data?.find((known) => known.id === id)?.asset}
          />
        )
      }
    </Section>
  );
}

function NewPlan() {
  return (
    <Section of={useChosenAssets()} {...states} empty={<ChooseAssets />}>
      {(assets) => (
        <PlanForm
          // Other assets are another plan.
          key={assets.map(({ currencyGroup }) => currencyGroup).join()}
          plan={{ title: '', amount: '', shares: evenShares(assets), schedule: K_INITIAL_SCHEDULE }}
          code={assets[0]?.currencyGroup}
        />
      )}
    </Section>
  );
}

/** What was ticked before, or the one asset that a link or another page names by its code. */
function useChosenAssets(): QueryState<SupportedCurrency[]> {
  const { selectedAssets, currencyGroup } = useCommonProps<'DCACreateScreen'>().route.params ?? {};
  const named = combineQueries([useQueryWallets(), useQueryDCAAssets()], (wallets, assets) => {
    const code = currencyGroup?.toUpperCase();
    const isOpen = assets.some(({ asset, is_dca_enabled }) => asset === code && is_dca_enabled);
    return wallets.filter((wallet) => isOpen && wallet.currencyGroup === code);
  });
  return selectedAssets?.length ? { data: selectedAssets, isError: false } : named;
}

/** Nobody can plan to buy nothing. */
function ChooseAssets() {
  const giveWay = useGiveWay();
  useEffect(() => {
    giveWay('DCASelectAssetV2Screen');
  }, [giveWay]);
  return null;
}
