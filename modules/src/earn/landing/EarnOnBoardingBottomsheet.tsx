/*
 * Fills a message sheet with three benefits of earn and one button that closes it. The highest
 * yield comes from a query, and its number goes into the title of the first benefit when it is
 * known. The other texts are plain translations. Each benefit goes through the same row component,
 * so icon, title and text line up in the same way.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Booster, Clock, Stake } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { ComponentType } from 'react';
import { useQueryEarnMaxYield } from '../products';

/** What earn is good for. */
export function EarnOnBoardingBottomsheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // While this is undefined the first title is the one without a number, so the sheet can open
  // before the yield is known.
  const { data: highest } = useQueryEarnMaxYield();
  return (
    <SheetMessage
      title={t('earn.onboarding.title')}
      detail={
        <Box mt="l" gap="m">
          <Benefit
            Icon={Booster}
            title={
              highest === undefined
                ? t('earn.onboarding.benefit_1.title.no_rate')
                : t('earn.onboarding.benefit_1.title', { amount: bn(highest).toFormat() })
            }
            text={t('earn.onboarding.benefit_1.desc')}
          />
          <Benefit
            Icon={Clock}
            title={t('earn.onboarding.benefit_2.title')}
            text={t('earn.onboarding.benefit_2.desc')}
          />
          <Benefit
            Icon={Stake}
            title={t('earn.onboarding.benefit_3.title')}
            text={t('earn.onboarding.benefit_3.desc')}
          />
        </Box>
      }
    >
      <Button onPress={close}>{t('earn.onboarding.cta')}</Button>
    </SheetMessage>
  );
}

/**
 * Draws one benefit: a round icon at the left, title and text at the right. The icon is hidden
 * from screen readers, since the words beside it carry the meaning.
 */
function Benefit({ Icon, title, text }: { Icon: ComponentType<IconProps>; title: string; text: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s">
      <Box width={32} height={32} alignItems="center" justifyContent="center" bg="subduedProduct" borderRadius="full">
        <Icon width={20} height={20} color={colors.productPrimary} aria-hidden />
      </Box>
      <Box flex={1}>
        <Text fontFamily="Inter-SemiBold">{title}</Text>
        <Text variant="label12" color="inkSecondary">
          {text}
        </Text>
      </Box>
    </Box>
  );
}
