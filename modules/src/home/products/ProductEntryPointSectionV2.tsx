/*
 * Draws the exchange's products as a grid of four to a row, from a list that the server keeps.
 * Products for other versions of the app are dropped first, then the rest is cut to seven with a
 * toggle in the eighth cell. Each cell logs its event if it has one, follows its link and works
 * out its own badge. Section chooses between the placeholder, the error card and the grid.
 */
import { isRunningVersionIn } from 'modules/announcements/public';
import { SvgUri } from 'modules/shared/pictures/SvgUri';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useNavigateByLink } from 'packages/navigation/links';
import { Box, darkTheme, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DCA_CLICK_HOME_ENTRY_POINT,
  K_TRACKING_DOVRA_PAGE_FUTURES_CLICK_HOME_ENTRY_POINT,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_HOME_ENTRY_POINT,
} from 'packages/tracking/events';
import { useState } from 'react';
import { FeaturesToggleIcon } from './FeaturesToggleIcon';
import { type Badge, GridItem } from './GridItem';
import { type HomeFeatureItem, useQueryHomeFeatures } from './queries';

/** With the eighth cell, which opens the rest, they fill two rows. */
const VISIBLE = 7;

/**
 * Found by the whole link, query included. A product whose link differs in any character still
 * opens but logs nothing.
 */
const events = new Map([
  ['dovra://campaigns/redeemed', K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_HOME_ENTRY_POINT],
  ['dovra://dca/buy', K_TRACKING_DOVRA_PAGE_DCA_CLICK_HOME_ENTRY_POINT],
  ['dovra://pro/futures/trade?type=LIMIT', K_TRACKING_DOVRA_PAGE_FUTURES_CLICK_HOME_ENTRY_POINT],
]);

/**
 * Found by the name as the server sends it, capitals included. A product with another name gets no
 * test id.
 */
const testIDs = new Map([
  ['DVQ staking', 'btn-dvq-staking'],
  ['Earn', 'btn-earn'],
  ['Referral', 'btn-referral'],
  ['Academy', 'btn-academy'],
  ['DCA', 'btn-dca'],
  ['Price Alert', 'btn-price-alert'],
  ['Community', 'btn-community'],
  ['History', 'btn-history'],
  ['Reward', 'btn-reward'],
  ['Futures', 'btn-futures'],
]);

/** The ways into the exchange's products: two rows, and the others behind a press. */
export function ProductEntryPointSectionV2() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const products = useQueryHomeFeatures();
  return (
    <Box mx="xs" mt="xs" mb="m">
      <Section
        of={products}
        loading={<Shapes />}
        failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 8 }} />}
      >
        {(all) => {
          // A product without a version is for everybody. This comes before the count, so dropped
          // products can't bring up the toggle.
          const ours = all.filter(({ min_version }) => !min_version || isRunningVersionIn(min_version));
          // Seven products stand alone without a toggle. With eight, the closed grid shows seven
          // and the toggle, and the open one adds the eighth after it.
          const hasMore = ours.length > VISIBLE;
          // Closed, the others are out of reach of fingers, keys and screen readers alike.
          const shown = hasMore && !isOpen ? ours.slice(0, VISIBLE) : ours;
          // The place is part of the key, so two products of the same name don't clash.
          const cells = shown.map((product, place) => <Product key={`${place} ${product.name}`} of={product} />);
          const toggle = (
            <GridItem
              key="toggle"
              label={t(isOpen ? 'portfolio.onboarding_button.close' : 'wallet_card.button.others')}
              icon={<FeaturesToggleIcon isOpen={isOpen} />}
              onPress={() => setIsOpen(!isOpen)}
              isOpen={isOpen}
              testID="btn-more"
            />
          );
          // The toggle keeps the eighth cell in both states, so it doesn't move under the finger.
          // Ten products make eleven cells when open: seven, the toggle and the last three.
          // Closed, the second slice is empty.
          return (
            <Box flexDirection="row" flexWrap="wrap">
              {hasMore ? [...cells.slice(0, VISIBLE), toggle, ...cells.slice(VISIBLE)] : cells}
            </Box>
          );
        }}
      </Section>
    </Box>
  );
}

/**
 * A component of its own, because the badge needs hooks and the number of products can change.
 */
function Product({ of: product }: { of: HomeFeatureItem }) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const navigateByLink = useNavigateByLink();
  const badge = useBadge(product);
  const { name, icon, deeplink_url: link } = product;
  return (
    <GridItem
      label={name}
      icon={icon && <SvgUri uri={icon.url} width={24} height={24} color={colors.inkPrimary} />}
      badge={badge}
      onPress={() => {
        // A product without a link can be pressed, but nothing is logged or opened.
        if (!link) return;
        const event = events.get(link);
        if (event) logEvent(event);
        navigateByLink(link);
      }}
      testID={testIDs.get(name)}
    />
  );
}

/**
 * Gives the badge of a product, or undefined for none. The app's own "new" badge comes before any
 * that the server describes.
 */
function useBadge(product: HomeFeatureItem): Badge | undefined {
  const { t } = useTranslation();
  const { colors, theme } = useTheme();
  const isDark = theme === darkTheme;
  if (product.is_new) {
    return { text: t('home_screen.badge.new'), bgColor: colors.dangerPrimary, color: colors.staticLight };
  }
  // Both are needed: the switch without a text gives no badge, nor does a text that is switched
  // off.
  if (!product.badge_enabled || !product.badge_text) return undefined;
  const bgColor = isDark ? product.badge_bg_color_dark : product.badge_bg_color;
  const color = isDark ? product.badge_text_color_dark : product.badge_text_color;
  // Each colour falls back by itself to one of the theme, when missing as well as when empty. A
  // dark colour that is missing isn't replaced by its light counterpart.
  return { text: product.badge_text, bgColor: bgColor || colors.subduedProduct, color: color || colors.productPrimary };
}

/**
 * One row of four cells while the products load, with shapes as high as the icon squares of the
 * real cells.
 */
const Shapes = () => (
  <DarkmodeSupportFade>
    <Box flexDirection="row">
      {[0, 1, 2, 3].map((cell) => (
        <Box key={cell} width="25%" alignItems="center" gap="xs" py="xs">
          <PlaceholderLine height={44} noMargin style={{ width: 44, borderRadius: 14 }} />
          <PlaceholderLine height={12} noMargin style={{ width: 40 }} />
        </Box>
      ))}
    </Box>
  </DarkmodeSupportFade>
);
