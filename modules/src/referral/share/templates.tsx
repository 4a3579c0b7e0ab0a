/*
 * Draws the contents of the three invitation cards. The default one takes an example from its
 * parent and combines it with the latest bitcoin price to say what the money would be worth now.
 * The other two are fixed texts that share one layout and need no data.
 */
import { useQueryMarketTickers } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { CandleChart, EarnFilled } from 'packages/icons';
import { Box, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { formatNumber } from 'packages/utils/formatAmount';
import { bitcoinFor, type pickExample } from './examples';

/** Friends get the same words, whichever language the sender's app speaks. */
const EXAMPLE =
  '<0>Kalau di tahun {{year}} kamu beli bitcoin</0> daripada {{item}} seharga {{price}}, uangmu sekarang jadi <1>{{worth}}</1>';

/** What the money for something everyday would be worth today, had it bought bitcoin. */
export function ReferralTemplateDefault({ example }: { example: ReturnType<typeof pickExample> }) {
  const { t } = useTranslation();
  // Undefined until the tickers have arrived; the loading text then stands in for the worth. At a
  // price of 1,000,000,000, the 2020 road bike comes to 12,000,000 / 162,000,000 × 1,000,000,000,
  // about 74,074,074 rupiah.
  const price = useQueryMarketTickers({ currencyGroup: 'BTC' }).data?.[0]?.latestPrice;
  const { year, itemName, originalPrice } = example;
  return (
    <MarkedText
      variant="label20"
      fontFamily="Inter-SemiBold"
      defaults={EXAMPLE}
      values={{
        year,
        item: itemName,
        price: `Rp ${formatNumber(originalPrice)}`,
        worth: price ? `Rp ${formatNumber(bitcoinFor(example).times(price), 0)}` : t('loading.general'),
      }}
      marks={[{ color: 'productPrimary' }, { color: 'inkWarning' }]}
    />
  );
}

type PictureProps = { Icon: IconComponent; title: string; text: string };

/**
 * Text takes its colour by token name, while the icon gets the value looked up in the theme. The
 * icon is decoration, so screen readers skip it.
 */
function PictureTemplate({ Icon, title, text }: PictureProps) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="m">
      <Box flex={1} gap="xs">
        <Text variant="h2" color="productPrimary">
          {title}
        </Text>
        <Text color="inkSecondary">{text}</Text>
      </Box>
      <Icon width={96} height={96} color={colors.productPrimary} aria-hidden />
    </Box>
  );
}

export const ReferralTemplateTrading = () => (
  <PictureTemplate
    Icon={CandleChart}
    title="Trade with ease"
    text="From your first spot trade to Pro futures with 25x leverage."
  />
);

export const ReferralTemplateEarn = () => (
  <PictureTemplate
    Icon={EarnFilled}
    title="Dovra Earn"
    text="Aset kriptomu bisa dapat imbal hasil selama kamu simpan."
  />
);
