/*
 * Shows explanatory pages in a row that can be swiped, with dots below and a button that completes
 * the whole at any page. `CardRow` owns the position and reports it through `onIndexChange`;
 * `activePage` copies it for the dots, the tracking and the hiding of pages out of view.
 */
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CHANGE_PAGE,
  K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CLICK_UNDERSTOOD,
} from 'packages/tracking/events';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { type ReactNode, useEffect, useRef, useState } from 'react';

export type OnboardingPage = {
  /** An element is drawn as it comes. */
  title: ReactNode;
  description: string;
  image?: ReactNode;
};

/** Explains something page by page; nobody has to read to the end. */
export function WalletOnboarding({ data, onComplete }: { data: OnboardingPage[]; onComplete: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const width = useColumnWidth();
  // A press on a dot only scrolls the row through this handle. `activePage` is not set there, but
  // follows once the row reports its new index.
  const pager = useRef<CardRowHandle>(null);
  const [activePage, setActivePage] = useState(0);

  // Runs at mount too, so the first page is logged with `idx` 0 before anyone has swiped.
  useEffect(
    () => logEvent(K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CHANGE_PAGE, { idx: activePage }),
    [logEvent, activePage],
  );
  // Logged before `onComplete`, which may take this screen away.
  const understand = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_ONBOARDING_CLICK_UNDERSTOOD);
    onComplete();
  };

  // Cards as wide as the column, without gap or inset, show exactly one page at a time.
  return (
    <Box flex={1} bg="canvasPrimary">
      <Box flex={1} justifyContent="center">
        <CardRow
          ref={pager}
          data={data}
          keyExtractor={(_, page) => String(page)}
          renderItem={(page, index) => <Page {...page} isActive={index === activePage} />}
          cardWidth={width}
          gap={0}
          inset={0}
          onIndexChange={setActivePage}
        />
      </Box>
      <Box alignItems="center" py="xl">
        <PageIndicatorDots
          totalPage={data.length}
          activePage={activePage}
          onClickPage={(page) => pager.current?.scrollTo(page)}
        />
      </Box>
      <Box px="m" pb="m">
        <Button onPress={understand} testID="understand_button">
          {t('onboarding.button.understand')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * Pages beside the active one stay mounted, so they are hidden from screen readers. Only a string
 * title gets the heading style and role; an element has to bring its own.
 */
const Page = ({ title, description, image, isActive }: OnboardingPage & { isActive: boolean }) => (
  <Box flex={1} alignItems="center" justifyContent="center" px="xl" aria-hidden={!isActive}>
    {image}
    <Box mt="xxl" mb="xs">
      {typeof title === 'string' ? (
        <Text variant="h2" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
      ) : (
        title
      )}
    </Box>
    <Text variant="label14" color="inkSecondary" textAlign="center" maxWidth={320}>
      {description}
    </Text>
  </Box>
);
