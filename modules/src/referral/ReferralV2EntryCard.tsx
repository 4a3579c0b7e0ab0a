/*
 * Renders a pressable card with a title, a line of text and a drawn gift box, and opens the
 * referral main screen when pressed. KYC decides whether anything shows: without its data, or with
 * a status other than approved, the card takes no place at all. The app mode decides which section
 * the main screen is asked for.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useKYC } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import Svg, { Path, Rect } from 'react-native-svg';
import { K_REFERRAL_COMMISSION_PERCENTAGE } from './constants';

/** Invites verified customers to bring their friends. */
export function ReferralV2EntryCard() {
  const { t } = useTranslation();
  const { data, status } = useKYC();
  const { appMode } = useAppSwitcher();
  // Covers the time before the KYC answer as well, since data is still undefined then. Keep new
  // hooks above this return: React needs the same hooks in the same order on each render.
  if (!data || status !== 'approved') return null;

  // A mode of 'PRO' asks for the 'pro' section, and whatever else the mode holds asks for
  // 'retail'.
  const open = () =>
    void navigationService.navigate('ReferralMainScreenV2', { section: appMode === 'PRO' ? 'pro' : 'retail' });
  return (
    <TouchableCard onPress={open} m="none" p="m" bg="subduedProduct" borderWidth={0} testID="btn-referral-entry">
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold" testID="txt-invite-friends">
          {t('account.referral.entry.title', { percentage: K_REFERRAL_COMMISSION_PERCENTAGE })}
        </Text>
        <Text variant="label12" color="inkSecondary" testID="txt-invite-friends-description">
          {t('account.referral.entry.description')}
        </Text>
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          mt="xxxs"
          testID="txt-share-referral"
        >
          {t('account.referral.entry.cta')}
        </Text>
      </Box>
      <GiftBox />
    </TouchableCard>
  );
}

/**
 * Shapes are painted in the order they stand, so the lid (y 24 to 36) covers the top edge of the
 * box, which starts at 34, and the ribbon runs over both.
 */
function GiftBox() {
  const { colors } = useTheme();
  // The const assertion keeps 'round' a literal type, which the SVG stroke props ask for; as a
  // plain string it would not fit them.
  const pen = {
    stroke: colors.productPrimary,
    strokeWidth: 2.5,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={72} height={72} viewBox="0 0 72 72" fill="none" aria-hidden>
      <Rect x={14} y={34} width={44} height={28} rx={3} fill={colors.canvasElevation} {...pen} />
      <Rect x={10} y={24} width={52} height={12} rx={3} fill={colors.canvasElevation} {...pen} />
      <Path d="M36 24v38M36 23c-4-12-18-13-18-5 0 5 8 6 18 5zM36 23c4-12 18-13 18-5 0 5-8 6-18 5z" {...pen} />
    </Svg>
  );
}
