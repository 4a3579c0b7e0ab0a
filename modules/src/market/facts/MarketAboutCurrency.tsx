/*
 * Shows the description of a coin in the customer's language, with links to its communities below.
 * `Section` takes the query and chooses between the placeholder, an error card that can retry, and
 * the content. The query goes by `currency_id`; the name is there for the titles.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { ReadableMarkdown } from 'modules/shared/markdown/ReadableMarkdown';
import { openWebViewScreen } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { AssetInfo } from './api';
import { useQueryMarketAssetInfo } from './queries';

/** What a coin is for, and where its community meets. */
export function MarketAboutCurrency({ wallet: { currency_id, name } }: { wallet: SupportedCurrency }) {
  const { t, i18n } = useTranslation();
  const info = useQueryMarketAssetInfo({ currencyId: currency_id });
  return (
    <Section
      of={info}
      loading={<Shapes />}
      failed={(retry) => (
        <Box px="m">
          <ErrorCard title={t('portfolio.section.about_token.error.title', { token_name: name })} ctaAction={retry} />
        </Box>
      )}
    >
      {({ description, communities }) => {
        // There is no falling back to another language. Without a text in the current one the
        // whole block is left out, heading and community links included.
        const text = description[i18n.language];
        return text ? (
          <Box gap="xs" testID="AboutCrypto">
            <Text variant="h3" px="m" accessibilityRole="header">
              {t('portfolio.section_title.about_token', { token_name: name })}
            </Text>
            <Box px="m">
              <ReadableMarkdown>{text}</ReadableMarkdown>
            </Box>
            <Communities of={communities} />
          </Box>
        ) : null;
      }}
    </Section>
  );
}

/**
 * The comparison matters: a bare `of.length` would hand React the number 0 to draw, and React
 * Native fails on text outside a `Text`. The address is the key, so the links of a coin must
 * differ in it. A link is at least 36 high, and with 4 more on both sides it can be pressed over
 * 44.
 */
const Communities = ({ of }: { of: AssetInfo['communities'] }) =>
  of.length > 0 && (
    <Box flexDirection="row" flexWrap="wrap" gap="xs" px="m">
      {of.map(({ icon, label, url }) => (
        <TouchableHighlight
          key={url}
          flexDirection="row"
          alignItems="center"
          gap="xxs"
          px="s"
          minHeight={36}
          hitSlop={4}
          borderWidth={1}
          borderColor="canvasOutline"
          borderRadius="s"
          accessibilityRole="link"
          onPress={() => void openWebViewScreen(url)}
        >
          <Image source={icon} width={16} height={16} />
          <Text variant="label12">{label}</Text>
        </TouchableHighlight>
      ))}
    </Box>
  );

/**
 * The widths serve as keys too, so no two of them may be equal.
 */
const Shapes = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    {[80, 100, 60, 65, 30].map((width) => (
      <PlaceholderLine key={width} width={width} height={16} />
    ))}
  </Placeholder>
);
