/*
 * Draws the title of the token market, the source of its figures if one is known, and a button
 * that opens a disclaimer in a bottom sheet. The source comes from the payload of an experiment.
 * The disclaimer prefers a widget from the server and has a translated text of its own to fall
 * back on.
 */
import { useQueryWidget, Widget } from 'modules/announcements/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useQueryExperiment } from 'packages/experiments';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, IconButton, Text, useTheme } from 'packages/tessel-ui';

/** What the market of tokens is, whose figures it shows, and what to beware of. */
export function ScreenerHead() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data } = useQueryExperiment('web3-screener-powered-by');
  // The payload has no type of its own here, so the cast is a promise that nothing checks. Without
  // data or without a source, the line below the title is left out.
  const source = (data?.payload as { source?: string } | undefined)?.source;
  // The sheet renders Disclaimer as a component, so its query starts when the sheet is opened and
  // not with the page.
  const warn = () => void BottomSheetService.show({ renderContent: ({ close }) => <Disclaimer close={close} /> });
  return (
    <Box px="m" pt="s" pb="xxxs">
      <Box flexDirection="row" alignItems="center" gap="xxxs">
        <Text variant="h2" accessibilityRole="header" flexShrink={1}>
          {t('web3.market_screener.title')}
        </Text>
        <IconButton
          variant="icon-20"
          onPress={warn}
          accessibilityLabel={t('web3.market_screener.bottom_sheet_disclaimer.title')}
          testID="btn-swap-info"
        >
          <HelpOutline width={20} height={20} color={colors.inkTertiary} />
        </IconButton>
      </Box>
      {source ? (
        <Text variant="label12" color="inkTertiary">
          {t('web3.market_screener.subtitle', { source })}
        </Text>
      ) : null}
    </Box>
  );
}

function Disclaimer({ close }: { close: () => void }) {
  const { t, i18n } = useTranslation();
  // The query below asks with the language in upper case, "EN" for "en", while Widget is given it
  // as i18n has it.
  const widget = { name: 'web3_screener_disclaimer', language: i18n.language };
  // The exchange may say more; what the app knows by itself stands there until then, or if it can't be asked.
  const hasOwn = Boolean(useQueryWidget({ ...widget, language: widget.language.toUpperCase() }).data?.widgets.length);
  // Text and detail take turns: once the query has brought at least one widget, the app's own text
  // makes way for it, so the two don't stand there together.
  return (
    <SheetMessage
      title={t('web3.market_screener.bottom_sheet_disclaimer.title')}
      text={hasOwn ? undefined : t('web3.market_screener.bottom_sheet_disclaimer.desc')}
      detail={
        hasOwn && (
          <Box mt="xs">
            <Widget widgetName={widget.name} language={widget.language} />
          </Box>
        )
      }
    >
      <Button onPress={close} testID="btn-ok-understand">
        {t('general.cta.understand')}
      </Button>
    </SheetMessage>
  );
}
