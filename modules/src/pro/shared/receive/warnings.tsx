/*
 * Holds the warnings shown with an address, and the sheet that explains the fee on the rupiah's
 * token. `ReceiveIDRTWarningBox` opens that sheet from its help icon and hands it the fee it shows
 * itself. From the sheet, one button just closes it and another closes it and opens an article.
 */
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_IDRT_FEE_LEARN_MORE_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Alert, HelpOutline } from 'packages/icons';
import { BottomSheetService, Box, Button, IconButton, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/**
 * The common frame: an icon beside a column that takes the remaining width, so that long warnings
 * wrap next to the icon and not under it.
 */
function WarningBox({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s" mx="m" px="m" py="s" bg="canvasSecondary" borderRadius="s">
      <Alert width={20} height={20} color={colors.alertWarning} aria-hidden />
      <Box flex={1} gap="xs">
        {children}
      </Box>
    </Box>
  );
}

/** What to mind before somebody sends to an address. */
export const ReceiveWarningBox = () => (
  <WarningBox>
    <MarkedText i18nKey="pro.receive.warning.label" marks={['plain', 'strong']} variant="label12" />
  </WarningBox>
);

/** The same for the rupiah's token, which costs a fee to bring in. */
export function ReceiveIDRTWarningBox({ fee }: { fee: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The code is the same in every language, so it is filled into both translated texts instead of
  // being part of them.
  const token = 'IDRT';
  // The sheet gets the same `fee` as the line beside the icon, so the two can't show different
  // figures.
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => <ReceiveIDRTFeeBottomSheet amount={fee} close={close} />,
    });
  return (
    <WarningBox>
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <Text variant="label12" flexShrink={1}>
          {t('pro.receive_idrt.address.warning.fee.info', { token, value: fee })}
        </Text>
        <IconButton accessibilityLabel={t('general.cta.learnmore')} onPress={explain}>
          <HelpOutline width={16} height={16} color={colors.inkTertiary} />
        </IconButton>
      </Box>
      <MarkedText
        i18nKey="pro.receive_idrt.address.warning.info"
        values={{ token }}
        marks={['plain', 'strong']}
        variant="label12"
      />
    </WarningBox>
  );
}

type SheetProps = {
  /** In per cent. */
  amount: string;
  /**
   * Comes from whoever shows the sheet; both buttons need it, as the sheet can't dismiss itself.
   */
  close: () => void;
};

/**
 * Shows `amount` as the string it is given, without parsing or rounding, so the caller has to
 * format it.
 */
export function ReceiveIDRTFeeBottomSheet({ amount, close }: SheetProps) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('pro.send.idrt_fee.helper.bottomsheet.title')}
      text={t('send.idrt_fee.bottomsheet.desc', { amount })}
    >
      <Button onPress={close}>{t('general.cta.understand')}</Button>
      <IDRTFeeArticleButton close={close} />
    </SheetMessage>
  );
}

/** Closes its sheet and opens what there is to read on the fees of the rupiah's token. */
export function IDRTFeeArticleButton({ close }: Pick<SheetProps, 'close'>) {
  // Takes nothing but `close`, so it can stand in another sheet as well.
  const { t } = useTranslation();
  const readMore = () => {
    // Closed first, so that the sheet isn't still open when the customer returns from the article.
    close();
    void openWebViewScreen(K_IDRT_FEE_LEARN_MORE_URL);
  };
  return (
    <Button variant="text-button" onPress={readMore}>
      {t('general.cta.learnmore')}
    </Button>
  );
}
