/*
 * Sums up the burns in one section of a page: an explanation behind the title, a content widget in
 * the current language, the planned burn, and a short list of past ones. Only the list and the
 * button below it wait for the query, through Section, so the rest can be drawn while the list
 * loads or fails. That button leads to the screen with the longer history.
 */
import { Widget } from 'modules/announcements/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { PopupService } from 'packages/components';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useQueryBuyAndBurn } from '../content';
import { HelpTitle } from '../landing/HelpTitle';
import { BuyandBurnHeader } from './BuyandBurnHeader';
import { BuyBurnItem } from './BuyBurnItem';

/** Tokens that the exchange buys back and burns: why, when next, and the last few times. */
export function BuyAndBurn() {
  const { t, i18n } = useTranslation();
  // The options are part of the query's key, so these rows are cached apart from those of the
  // history screen. Nothing here asks for a further page, so four is the most that shows.
  const burns = useQueryBuyAndBurn({ _limit: 4 });
  // The description is two texts joined with a blank line between them.
  const explain = () =>
    void PopupService.show({
      title: t('dvq.popup.what_is_burn.title'),
      description: [1, 2].map((part) => t(`dvq.popup.what_is_burn.desc_${part}`)).join('\n\n'),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  return (
    <Box px="m" gap="s">
      <HelpTitle title="Buy & Burn" onPress={explain} />
      <Widget widgetName="dovra_staking_buy_burn_about" language={i18n.language} />
      <BuyandBurnHeader />
      <Section of={burns} loading={<RowShapes length={4} />} failed={(retry) => <ErrorCard ctaAction={retry} />}>
        {(known) => (
          <Box>
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t('dvq.landing.burn_history')}
            </Text>
            {known.map((burn, index) => (
              <BuyBurnItem key={burn.Date ?? index} item={burn} />
            ))}
            <Button
              variant="text-button"
              onPress={() => void navigationService.navigate('BuyAndBurnHistoryScreen')}
              testID="btn-burn-history"
            >
              {`${t('buy_burn.header')} ->`}
            </Button>
          </Box>
        )}
      </Section>
    </Box>
  );
}
