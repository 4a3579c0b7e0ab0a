/*
 * Lets a customer swipe through three invitation cards and share the chosen one with a message.
 * The page state ties the parts together: the card row reports its index, which selects the view
 * handed to ShareCaptureSheet, the active dot and whether the example can be redrawn. Dots only
 * scroll the row, so the page changes when the row reports back.
 */
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { useMount } from 'modules/shared/controls/useMount';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { useTranslation } from 'packages/i18n';
import { Refresh } from 'packages/icons';
import { Box, Button } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REFERRAL_VIEW_INVITE_FRIEND_PAGE } from 'packages/tracking/events';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { K_REFERRAL_COMMISSION_PERCENTAGE } from '../constants';
import { pickExample } from './examples';
import { InvitationCard } from './InvitationCard';
import { ReferralTemplateDefault, ReferralTemplateEarn, ReferralTemplateTrading } from './templates';
import { useReferralV2Link } from './useReferralV2Link';

/**
 * The order matters: a card's index also picks its ref in views, and 'default' has to stay first
 * because the button for another example appears on page 0 only.
 */
const cards = ['default', 'trading', 'earn'] as const;

/** Pictures with the customer's code to choose from, and the message that goes with them. */
export function ReferralShareBottomSheet() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const width = useColumnWidth();
  const link = useReferralV2Link();
  const username = useQueryDovraUsernameMe().data?.data.payload?.username ?? '';
  const [page, setPage] = useState(0);
  // Passing the function itself makes React draw once, on the first render; calling it here would
  // draw again on each render.
  const [example, setExample] = useState(pickExample);
  const row = useRef<CardRowHandle>(null);
  // One ref per card, in the order of cards. A fourth card needs a fourth useRef, or views[3] is
  // undefined behind the non-null assertion.
  const views = [useRef<View>(null), useRef<View>(null), useRef<View>(null)];
  // Escaping is off because i18next escapes values for HTML by default, which would turn the
  // slashes of the link into entities in a plain message.
  const message = t('referral_v4.share_message', { link, username, interpolation: { escapeValue: false } });
  useMount(() => logEvent(K_TRACKING_DOVRA_REFERRAL_VIEW_INVITE_FRIEND_PAGE));

  return (
    <ShareCaptureSheet
      title={t('account.referral.entry.title', { percentage: K_REFERRAL_COMMISSION_PERCENTAGE })}
      canCopy
      filename="dovra_referral_image"
      message={message}
      viewRef={views[page]!}
    >
      <CardRow
        ref={row}
        data={[...cards]}
        keyExtractor={(card) => card}
        cardWidth={width - 64}
        inset={32}
        gap={16}
        onIndexChange={setPage}
        renderItem={(card, index) => (
          <InvitationCard viewRef={views[index]!} testID={`referral-template-${card}`}>
            {card === 'default' && <ReferralTemplateDefault example={example} />}
            {card === 'trading' && <ReferralTemplateTrading />}
            {card === 'earn' && <ReferralTemplateEarn />}
          </InvitationCard>
        )}
      />
      <Box alignItems="center">
        <PageIndicatorDots
          totalPage={cards.length}
          activePage={page}
          onClickPage={(next) => row.current?.scrollTo(next)}
        />
      </Box>
      {page === 0 && (
        <Button
          variant="text-button"
          Icon={Refresh}
          onPress={() => setExample(pickExample())}
          testID="btn-change-picture"
        >
          {t('referral_v4.refresh_text.image.sharing.cta')}
        </Button>
      )}
    </ShareCaptureSheet>
  );
}
