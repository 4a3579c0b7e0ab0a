/*
 * Joins a slider of levels to a card with the benefits of the chosen one. The slider reports its
 * page, which is kept as `position` and picks an entry from the levels in the benefits query. The
 * campaigns and the community card below don't depend on that choice.
 */
import { useTranslation } from 'packages/i18n';
import { Community } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { StakingCampaignList } from '../landing/StakingCampaignList';
import { BenefitItemPoints } from '../levels/BenefitItemPoints';
import { StakingLevelSlider } from '../levels/StakingLevelSlider';
import { useQueryStakingBenefits } from '../queries';

/** What each level brings, with whatever else there is for those who stake. */
export function BenefitRoute() {
  const { t } = useTranslation();
  // Begins at 0, so the first level's benefits show until the slider reports another page.
  const [position, setPosition] = useState(0);
  const { data } = useQueryStakingBenefits();
  // `position` is an index into the list, not a level number. The two agree because levels count
  // from 0 in the list's order: page 2 picks the third entry, which is level 2. The result is
  // undefined while there is no data or when the index lies past the end, and then the card is
  // left out. A level with an empty set of benefits gets no card either, so its title never stands
  // alone.
  const chosen = data?.benefits[position];
  return (
    <Box py="m" gap="xl">
      <StakingLevelSlider onChangePage={setPosition} />
      {chosen && Object.keys(chosen.benefits).length > 0 && (
        <Box borderWidth={1} borderColor="outline" borderRadius="s" mx="m" px="m" pt="m">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('staking.benefits.title', { Level: chosen.level })}
          </Text>
          <BenefitItemPoints benefit={chosen.benefits} isShowUnsupported={false} />
        </Box>
      )}
      <StakingCampaignList />
      <CommunitySection />
    </Box>
  );
}

/**
 * The whole card is one touch target, so its last line only looks like a link and has no press of
 * its own. The icon is decoration and is hidden from screen readers.
 */
function CommunitySection() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box px="m" gap="s">
      <Text variant="h3" accessibilityRole="header">
        {t('dvq.landing.membership.title')}
      </Text>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="m"
        borderWidth={1}
        borderColor="outline"
        borderRadius="s"
        p="m"
        onPress={() => void navigationService.navigate('CommunityScreen')}
        testID="btn-community"
      >
        <Box flex={1} gap="xxs">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('dvq.landing.membership.card.title')}
          </Text>
          <Text variant="label12" color="inkSecondary">
            {t('dvq.landing.membership.card.desc')}
          </Text>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" mt="xs">
            {t('dvq.landing.membership.card.cta')}
          </Text>
        </Box>
        <Box width={88} height={88} borderRadius="full" bg="subduedProduct" alignItems="center" justifyContent="center">
          <Community width={44} height={44} color={colors.productPrimary} aria-hidden />
        </Box>
      </TouchableOpacity>
    </Box>
  );
}
