/*
 * Holds the small labels of a campaign card: its availability, the coins it is about and the
 * condition that locks it. The first takes its text from a translation key, while the other two
 * show texts that came with the campaign.
 */
import { useTranslation } from 'packages/i18n';
import { Stake } from 'packages/icons';
import { Box, Image, lightTheme, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { RewardCampaign, RewardCampaignLabel } from '../campaigns/api';

type AvailabilityProps = { campaignType: RewardCampaign['type']; couponAvailable?: boolean };

/**
 * Gives the translation key and the background together, so that wording and colour can't drift
 * apart.
 */
const tagOf = ({ campaignType, couponAvailable }: AvailabilityProps): [key: string, background: ColorToken] => {
  // Comes first because expiry outweighs stock: an expired campaign with vouchers left is still
  // tagged as expired.
  if (campaignType === 'expired') return ['reward.tag.expired', 'subduedDanger'];
  // An absent couponAvailable counts as out of stock, just like false.
  return couponAvailable ? ['reward.tag.limited', 'subduedWarning'] : ['reward.tag.out_of_stock', 'subduedDanger'];
};

export function CampaignAvailabilityLabel(props: AvailabilityProps) {
  const { t } = useTranslation();
  const [key, background] = tagOf(props);
  return (
    <Box alignSelf="flex-start" bg={background} borderRadius="xxs" px="xs" py="xxxs">
      <Text variant="label12" fontFamily="Inter-SemiBold">
        {t(key)}
      </Text>
    </Box>
  );
}

/** The coins that a campaign is about. */
export function CampaignTokenLabelList({ labels = [] }: { labels?: RewardCampaignLabel[] }) {
  // A coin needs both picture and text. Of three labels where one has no image, two are drawn.
  const complete = labels.filter(({ image, text }) => image && text);
  // Without this, an empty row would still take up a gap in the card's column.
  if (!complete.length) return null;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {complete.map((label) => (
        <CampaignTokenLabel key={label.text} label={label} />
      ))}
    </Box>
  );
}

/**
 * The list uses the text as the key, so two coins of one campaign should not share it.
 */
const CampaignTokenLabel = ({ label: { image, text } }: { label: RewardCampaignLabel }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xxxs"
    bg="canvasSecondary"
    borderRadius="full"
    pl="xxxs"
    pr="xs"
    py="xxxs"
  >
    <Image source={{ uri: image }} width={16} height={16} />
    <Text variant="label12" fontFamily="Inter-SemiBold" color="inkSecondary">
      {text}
    </Text>
  </Box>
);

/**
 * Read from the light theme directly and set through style, not as colour tokens, so the label
 * looks the same in the dark theme.
 */
const { canvasPrimary, canvasWarning, inkPrimary } = lightTheme.colors;

/** Lies on a banner, whose colours are those of no theme. */
export const LockedTokenLabel = ({ lockedLabelText }: { lockedLabelText?: string }) => (
  <Box flexDirection="row" justifyContent="center" width="100%" px="m">
    <Box
      flexDirection="row"
      alignItems="center"
      gap="xs"
      borderRadius="full"
      p="xxxs"
      pr="s"
      style={{ backgroundColor: canvasPrimary }}
    >
      <Box borderRadius="full" p="xxxs" style={{ backgroundColor: canvasWarning }}>
        <Stake width={16} height={16} color={inkPrimary} aria-hidden />
      </Box>
      <Text variant="label12" fontFamily="Inter-SemiBold" flexShrink={1} style={{ color: inkPrimary }}>
        {lockedLabelText}
      </Text>
    </Box>
  </Box>
);
