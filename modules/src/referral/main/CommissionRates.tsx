/*
 * Shows the commission rates of three levels for one product at a time. The pills change which
 * product is read from the query's answer, which holds the rates of both, so switching sends no
 * new request.
 */
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Pills, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useQueryReferralV2Rates } from '../commission';
import { showRate } from '../simulation/rates';

type Product = 'retail' | 'pro';
const products: Product[] = ['retail', 'pro'];
/**
 * The const assertion keeps the numbers as literal types, so the translation keys built from them
 * are known exactly, from level1 to level3.
 */
const levels = [1, 2, 3] as const;

/** Which share of their friends' fees customers get. */
export function CommissionRates({ first }: { first: Product }) {
  const { t } = useTranslation();
  // The prop sets the pill chosen on mount; if it changes later, the customer's choice stays.
  const [product, setProduct] = useState(first);
  const rates = useQueryReferralV2Rates();
  // Rates are found by their level and not by position, so their order in the answer does not
  // matter. If a level is absent, showRate gets undefined and its column stays in place.
  return (
    <Box gap="s">
      <Text variant="h3" accessibilityRole="header">
        {t(`referral.main.rates.${product}.title`)}
      </Text>
      <Box flexDirection="row" gap="xs">
        {products.map((name) => (
          <Pills key={name} selected={name === product} onPress={() => setProduct(name)}>
            {t(`referral.main.rates.${name}`)}
          </Pills>
        ))}
      </Box>
      <Section of={rates}>
        {(known) => (
          <Box flexDirection="row" bg="canvasSecondary" borderRadius="s" p="m">
            {levels.map((level) => (
              <Box key={level} flex={1} alignItems="center">
                <Text variant="h2">{showRate(known[product]?.find((rate) => rate.level === level)?.percentage)}</Text>
                <Text variant="label12" color="inkSecondary">
                  {t(`referral_v4.commission_simulation.level${level}`)}
                </Text>
              </Box>
            ))}
          </Box>
        )}
      </Section>
    </Box>
  );
}
