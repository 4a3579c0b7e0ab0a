/*
 * Shows the host of a site with a warning, and lets the customer go on only while the box is
 * ticked. The tick is local state and starts out unset. Both ways out belong to the caller:
 * `close` turns back and `openLink` goes on, which in siteCheck closes the sheet before it opens
 * the page.
 */
import { Checkmark } from 'modules/shared/controls/Checkmark';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button, SnackbarService, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent, useState } from 'react';
import { appendPrefixHttps, getUrlHost } from '../addresses';
import { K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_BLOCKED_SITE } from '../events';
import { UnsafeSitePicture } from '../pictures';

type Props = { url: string; close: () => void; openLink: () => void };

/** Stands before a site that the exchange doesn't call safe. */
export function SiteNotSafe({ url, close, openLink }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const [hasUnderstood, setHasUnderstood] = useState(false);
  // An address that yields no host gives an empty text, both on the sheet and in the event.
  const host = getUrlHost(appendPrefixHttps(url)) ?? '';
  const report = useEffectEvent(() => logEvent(K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_BLOCKED_SITE, { url: host }));
  // Runs on mount and not again when the tick renders the sheet anew. The effect event reads the
  // host without making it a dependency.
  useEffect(() => report(), []);

  const goOn = () => {
    // The button takes presses without the tick too; they end in the notice below instead of
    // opening the page.
    if (hasUnderstood) return openLink();
    SnackbarService.show({
      type: 'dark',
      description: t('web3.onboarding.check_notice.snackbar'),
      actionText: t('web3.send.cancel.snackbar.button'),
      withPortal: true,
      // Below, it would cover the notice.
      position: 'top',
    });
  };
  return (
    <SheetMessage
      image={<UnsafeSitePicture />}
      title={t('web3.browser.search.not_safe.bottom_sheet.title')}
      detail={
        <Text variant="label14" fontFamily="IBMPlexMono-Regular" textAlign="center" mt="xs">
          {host}
        </Text>
      }
      text={t('web3.browser.search.not_safe.bottom_sheet.desc')}
    >
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        p="s"
        mb="xs"
        bg="subduedWarning"
        borderRadius="xs"
        onPress={() => setHasUnderstood(!hasUnderstood)}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: hasUnderstood }}
      >
        <Checkmark checked={hasUnderstood} />
        <Box flex={1}>
          <Text variant="label12">{t('web3.browser.search.not_safe.bottom_sheet.notice')}</Text>
        </Box>
      </TouchableOpacity>
      <Button onPress={goOn}>{t('web3.browser.search.not_safe.bottom_sheet.cta1')}</Button>
      <Button variant="tertiary" onPress={close}>
        {t('web3.browser.search.not_safe.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
