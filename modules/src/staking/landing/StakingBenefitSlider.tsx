/*
 * Shows a pressable title, a widget and then a row of cards, one for each level that the benefits
 * query returns. The section wrapper takes the query's state and draws the cards from its data, or
 * an error card with a retry when it fails. The title works apart from that query, so its popup
 * can be opened whatever the state of the cards.
 */
import { Widget } from 'modules/announcements/public';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { CardsWithDots } from 'modules/shared/cards/CardsWithDots';
import { PopupService } from 'packages/components';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import type { StakingBenefitLevel } from '../api';
import { BenefitItemPoints } from '../levels/BenefitItemPoints';
import { StakingLevelChip } from '../levels/StakingLevelChip';
import { useQueryStakingBenefits } from '../queries';
import { HelpTitle } from './HelpTitle';

/**
 * The limit applies before the 16 are taken off, so the widest card is really 404.
 */
const WIDEST = 420;

/** What each level of staking brings, card by card. */
export function StakingBenefitSlider() {
  const { t, i18n } = useTranslation();
  // Nine tenths of the column, capped, less 16. A column of 360 gives 324 and then 308; one of 500
  // gives 450, which is capped to 420 and ends as 404.
  const cardWidth = Math.min(useColumnWidth() * 0.9, WIDEST) - 16;
  const benefits = useQueryStakingBenefits();
  // The popup takes one description, so the three translated parts are joined with a blank line
  // between them.
  const explain = () =>
    void PopupService.show({
      title: t('dvq.popup.what_is_staking.title'),
      image: <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={72} height={72} />,
      description: [1, 2, 3].map((part) => t(`dvq.popup.what_is_staking.desc_${part}`)).join('\n\n'),
      confirmText: t('dvq.popup.what_is_staking.cta'),
      showCancel: false,
    });
  return (
    <Box gap="s">
      <Box px="m">
        <HelpTitle title={t('dvq.landing.taking_benefits.title')} onPress={explain} />
        <Widget widgetName="dovra_staking_benefit" language={i18n.language} />
      </Box>
      <Section of={benefits} failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}>
        {({ benefits: levels }) => (
          <CardsWithDots
            data={levels}
            keyExtractor={({ level }) => String(level)}
            renderItem={(level) => <StakingBenefitCard benefit={level} />}
            cardWidth={cardWidth}
          />
        )}
      </Section>
    </Box>
  );
}

/**
 * The outer object is the level with its minimum stake, and the inner benefits object is what
 * BenefitItemPoints turns into rows. As isShowUnsupported isn't passed, it keeps its default, and
 * benefits without a row of their own are announced on the card.
 */
function StakingBenefitCard({ benefit: { level, minimum_stake_amount, benefits } }: { benefit: StakingBenefitLevel }) {
  const { t } = useTranslation();
  return (
    <Box flex={1} borderWidth={1} borderColor="outline" borderRadius="s" p="m">
      <StakingLevelChip label={`Level ${level}`} />
      <Text variant="label12" color="inkTertiary" mt="s">
        {t('dvq.landing.benefits.minimum_balance')}
      </Text>
      <Text variant="h3" mb="xs">
        {`${CURRENCY_DVQ} ${bn(minimum_stake_amount).toFormat()}`}
      </Text>
      <BenefitItemPoints benefit={benefits} />
    </Box>
  );
}
