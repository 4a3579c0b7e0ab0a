/*
 * Builds a bottom sheet that explains the locked products of one asset. The query result for the
 * asset goes into Section, which hands the known products to a callback that renders one Product
 * block for each, keyed by its type. Product turns the raw balance and limit into big numbers once
 * and derives the label, the usage text and the bar from them. The limit card and the closing
 * button receive the same close callback.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { ProgressBar } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatCryptoAmount } from 'packages/utils/formatAmount';
import type { LockedProduct } from '../api';
import { useQueryLockedProducts } from '../balances';
import { EarnIncreaseLimitCard } from './EarnIncreaseLimitCard';

type Props = { close: () => void; currencyGroup: string };

/** What each locked product pays for an asset, and how much of its limit the customer uses. */
export function LockedEarnDetailBottomSheet({ close, currencyGroup }: Props) {
  const { t } = useTranslation();
  const products = useQueryLockedProducts(currencyGroup);
  return (
    <SheetMessage
      title={t('earn.locked.interest_tray.title', { currency: currencyGroup })}
      text={t('earn.locked.interest_requirements.desc1')}
    >
      <Section of={products}>
        {(known) =>
          known.map((product) => <Product key={product.type} product={product} currencyGroup={currencyGroup} />)
        }
      </Section>
      <EarnIncreaseLimitCard onPress={close} />
      <Button onPress={close}>{t('earn.interest&limit.staking.about.cta')}</Button>
    </SheetMessage>
  );
}

/**
 * The comparison knows one type by name: 'locked_earn_30' gets the 30 label and whatever else
 * arrives gets the 90 label, so a third type needs a branch here.
 */
function Product({ product, currencyGroup }: { product: LockedProduct; currencyGroup: string }) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { type, percentage } = product;
  // A limit of zero stands for no limit, which also keeps the division for the bar from running
  // with a zero divisor. With 50 of 200 the bar stands at 0.25; with 250 of 200 the quotient 1.25
  // is cut to 1, and the danger colour applies from exactly 200 upwards. A balance of zero draws
  // no bar, yet the text still shows it against the limit.
  const [balance, most] = [bn(product.balance), bn(product.max_allowed_balance)];
  // toFixed gives plain digits without an exponent, so a very small balance reaches the formatter
  // as an ordinary decimal string.
  const used = formatCryptoAmount(balance.toFixed(), i18n.language);
  return (
    <Box mb="xs">
      <Text fontFamily="Inter-SemiBold" mb="xs">
        {t(
          type === 'locked_earn_30'
            ? 'earn.locked.top_up.error.bottom_sheet.30.label'
            : 'earn.locked.top_up.error.bottom_sheet.90.label',
        )}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m" py="xs">
        <LabelValue
          label={t('earn.landing.label.apy')}
          value={t('earn.\u200blocked.yield.\u200bvalue', { apy: bn(percentage).toFormat() })}
          isValueBold
        />
        <LabelValue
          label={t('earn.interest&limit.table.limit')}
          // Nothing is used of no limit.
          value={most.isZero() ? t('earn.locked.no_limit') : `${currencyGroup} ${used} / ${most.toFormat()}`}
          valueWidth={2}
        />
        {balance.gt(0) && most.gt(0) && (
          <ProgressBar
            progress={Math.min(1, balance.div(most).toNumber())}
            backgroundStyle={{ backgroundColor: colors.subduedProduct, marginVertical: 8 }}
            fillStyle={balance.gte(most) && { backgroundColor: colors.alertDanger }}
          />
        )}
      </Box>
    </Box>
  );
}
