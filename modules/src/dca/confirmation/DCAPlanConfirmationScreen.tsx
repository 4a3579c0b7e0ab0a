/*
 * Shows a priced plan for a last look and hands the customer's yes to useConfirmPlan. The figures
 * and the schedule come with the route's parameters; no price is asked for here. The amounts are
 * put into whole rupiah in one go and then dealt out to the rows by place. A basket gets one
 * section for its assets and one for its costs, while a single asset shows the costs alone. Plan
 * draws the box that says what is bought and when.
 */
import { useNavigation } from '@react-navigation/native';
import { formatRupiah, WalletLogoV2 } from 'modules/coins/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { openWebViewScreen, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Button, MarkedText, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { type ReactNode, useEffect } from 'react';
import {
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_BASKET_DCA_PAGE,
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_PAGE,
} from '../events';
import type { DCAConfirmationDetail, DCASchedule } from '../records';
import { useDCAScheduleLabel, useEndDateText, useScheduleText } from '../schedule/scheduleText';
import { DCAConfirmationAsset } from './DCAConfirmationAsset';
import { inWholeRupiah } from './inWholeRupiah';
import { useConfirmPlan } from './useConfirmPlan';

const terms = { en: `${K_LINK_WEB}/en/recurring-buy-terms`, id: `${K_LINK_WEB}/syarat-beli-rutin` };

/** What each purchase will cost, line by line, before the customer says yes. */
export default function DCAPlanConfirmationScreen() {
  const { route, t, i18n } = useCommonProps<'DCAPlanConfirmationScreen'>();
  const { confirmationDCAData: priced, schedule } = route.params;
  const { purchase_amount, calculation_details: lines, assets } = priced;
  // Two assets or more make a basket. With fewer, the box above the costs takes its name and logo
  // from the asset fields of the priced plan instead of its title.
  const isBasket = assets.length > 1;
  const { logEvent } = useTracking();
  // The hook gets all of the route's parameters, not just the two that are read above. Its isBusy
  // puts the button into its loading state.
  const { confirm, isBusy } = useConfirmPlan(route.params);
  useNavigationHeader({ navigation: useNavigation(), title: t('dca.confirmation.header') });

  useEffect(() => {
    logEvent(
      isBasket
        ? K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_PAGE
        : K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_BASKET_DCA_PAGE,
    );
  }, [isBasket, logEvent]);

  // Empty for a single asset, whose amount has no row of its own; the costs then begin at place 0.
  const parts = isBasket ? assets : [];
  // One list for both kinds, assets first, so that inWholeRupiah sees all the figures together.
  // Rows find their amount by place, so order and length have to survive this step. With 2 assets
  // and 3 cost lines, places 0 and 1 belong to the assets and 2 to 4 to the costs. A missing
  // amount counts as 0.
  const amounts = inWholeRupiah([
    ...parts.map(({ amount = 0 }) => amount),
    ...lines.map(({ calculation_amount = 0 }) => calculation_amount),
  ]).map(formatRupiah);
  // The costs come after the assets in amounts, hence the shift: in a basket of 2 the first cost
  // is at place 2, for a single asset at place 0. The name serves as the key too, so two lines
  // must not share one.
  const costs = lines.map(({ calculation_name }, place) => (
    <LabelValue key={calculation_name} label={calculation_name} value={amounts[parts.length + place]!} />
  ));
  // Only the exact code en leads to the English terms; any other language gets the other page.
  const openTerms = () =>
    void openWebViewScreen(i18n.language === 'en' ? terms.en : terms.id, t('dca.confirmation.terms.title'));

  // The payment at the end is purchase_amount again, the same figure as at the top, and not a sum
  // of the lines between them. The disclaimer and the button stand outside the scroll view, so
  // they stay in sight however many lines a basket has.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView flex={1} contentContainerStyle={{ padding: 16 }}>
        <Text color="inkTertiary" textAlign="center">
          {t('dca.confirmation.amount_per_tx.label')}
        </Text>
        <DynamicFontSizeText
          text={formatRupiah(purchase_amount)}
          variant="h1"
          textAlign="center"
          accessibilityRole="header"
          mt="xs"
          mb="xl"
        />
        <Plan priced={priced} schedule={schedule} isBasket={isBasket} />
        {isBasket ? (
          <>
            <Part title={t('limit_order.buy.purchase_amount.label')}>
              {parts.map(({ id }, place) => (
                <DCAConfirmationAsset key={id} currencyId={String(id)} amount={amounts[place]!} />
              ))}
            </Part>
            <Part title={t('trade.fees.label')}>{costs}</Part>
          </>
        ) : (
          costs
        )}
        <Box borderTopWidth={1} borderColor="outline" borderStyle="dashed" my="s" />
        <LabelValue
          label={t('buy_confirmation.label.payment')}
          value={formatRupiah(purchase_amount)}
          labelWidth={2}
          isLabelBold
          isValueBold
        />
      </StyledScrollView>
      <Box px="m" py="s" gap="s" borderTopWidth={1} borderColor="outline">
        <MarkedText
          i18nKey="dca.confirmation.disclaimer"
          marks={[openTerms]}
          variant="label12"
          color="inkTertiary"
          textAlign="center"
        />
        <Button loading={isBusy} onPress={() => void confirm()} testID="btn-confirm-dca">
          {t('dca.confirmation.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/**
 * A titled group of lines in a basket. The title has the role of a header, by which a screen
 * reader can find the group.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box mb="s">
    <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);

type PlanProps = { priced: DCAConfirmationDetail; schedule: DCASchedule; isBasket: boolean };

/** What is bought, and when. */
function Plan({ priced, schedule, isBasket }: PlanProps) {
  const { t } = useTranslation();
  // Used for plans that aren't hourly; an hourly one is written from rhythm and time instead. Both
  // hooks run for either kind, since hooks mustn't be called under a condition.
  const { scheduleSubLabel } = useDCAScheduleLabel(schedule);
  const { rhythm, time } = useScheduleText(schedule);
  // If this gives nothing, the plan is said to go on indefinitely; otherwise both its date and its
  // time are shown.
  const end = useEndDateText(schedule.end_date);
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="s" px="s" py="xxxs" mb="l">
      {isBasket ? (
        <LabelValue label={t('dca.confirmation.multiple.name')} value={priced.title} isValueBold />
      ) : (
        <LabelValue
          label={t('dca.confirmation.asset.label')}
          value={
            <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xxs">
              <WalletLogoV2
                data={{ logo: priced.asset_img, color: priced.asset_img_color, currency_group: priced.asset }}
                width={20}
                height={20}
              />
              <Text variant="label14" fontFamily="Inter-SemiBold" flexShrink={1}>
                {priced.asset_name}
              </Text>
            </Box>
          }
        />
      )}
      <LabelValue
        label={t('dca.confirmation.schedule.label')}
        valueWidth={2}
        value={
          <>
            <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
              {/* An hourly plan's own label tells when it begins, and not how often it spends money. */}
              {schedule.plan === 'hourly' ? `${rhythm} ${time}` : scheduleSubLabel}
            </Text>
            <Text variant="label12" color="inkTertiary" textAlign="right">
              {end
                ? // A date alone reads like that of the next purchase.
                  t('dca.hourly.until_end_date.label', { end_date: end.date, time: end.time })
                : t('dca.confirmation.active.indefinite.value')}
            </Text>
          </>
        }
      />
    </Box>
  );
}
