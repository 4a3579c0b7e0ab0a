/*
 * Small widgets that print text from the content service, gathered in one module that Widget loads
 * when one of them is first needed. Their props carry the names of the service's settings, so
 * these can't be renamed here alone.
 */
import { ReadableMarkdown } from 'modules/shared/markdown/ReadableMarkdown';
import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

/**
 * The caller's props come last and so override the variant and colour set here.
 */
const Fine = (props: TextProps) => <Text variant="label12" color="inkTertiary" {...props} />;

export const WidgetTradingDisclaimer = ({ disclaimer_text }: { disclaimer_text?: string }) => (
  <Fine>{disclaimer_text}</Fine>
);

/**
 * Differs from the trading disclaimer just in the setting it reads.
 */
export const WidgetW3WTokenDetailDisclaimer = (props: { web3_token_detail_disclaimer_text?: string }) => (
  <Fine>{props.web3_token_detail_disclaimer_text}</Fine>
);

export const WidgetW3WScreenerDisclaimer = (props: { web3_screener_disclaimer_text?: string }) => (
  <Text variant="label14" textAlign="center">
    {props.web3_screener_disclaimer_text}
  </Text>
);

/** What tax buyers pay. */
export function WidgetValueAddedTax({ value_added_tax: amount }: { value_added_tax?: string }) {
  // The setting is put into the translated sentence as amount, exactly as it was sent.
  const { t } = useTranslation();
  return (
    <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
      {t('trading.helper.tax.buy.desc', { amount })}
    </Text>
  );
}

/** About the benefits of staking, or about burned tokens. */
export const WidgetMarkdown = ({ text = '' }: { text?: string }) => <ReadableMarkdown>{text}</ReadableMarkdown>;

/** About the exchange's own token, with the way to its web site. */
export function WidgetStakingAbout({ text, redirection_link }: { text?: string; redirection_link?: string }) {
  // The link falls back to K_LINK_WEB when the setting is missing or empty, so the press has
  // somewhere to go either way.
  const { t } = useTranslation();
  return (
    <Box gap="xs" alignItems="flex-start">
      <WidgetMarkdown text={text} />
      <Text
        variant="label14"
        fontFamily="Inter-SemiBold"
        color="productPrimary"
        accessibilityRole="link"
        py="s"
        onPress={() => void openWebViewScreen(redirection_link || K_LINK_WEB)}
      >
        {`${t('portfolio.about_token.official_website')} ->`}
      </Text>
    </Box>
  );
}
