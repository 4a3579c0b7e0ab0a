/*
 * Shows a titled text with a button that copies it, and afterwards checks that the clipboard still
 * holds it. A press saves the text, waits a moment, reads the clipboard back and opens a warning
 * sheet if something different is there. The check gives up quietly when saving fails, when the
 * app itself has copied again meanwhile, or when the clipboard can't be read.
 */
import { PlaceholderLine } from 'packages/components/loaders';
import { DarkmodeSupportFade } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons';
import { readCopied } from 'packages/platform/clipboard';
import { BottomSheetService, Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { copiesMade, useClipboard } from 'packages/utils';
import { ReceiveDetectMalwareBottomSheet } from './ReceiveDetectMalwareBottomSheet';

/** How long malware that waits for addresses has to show itself. */
const MALWARE_MS = 300;

type Props = {
  title: string;
  text: string;
  /** What goes wrong without it. */
  notes?: string;
  /**
   * While true, a placeholder takes the place of the text and the copy button is disabled, so an
   * unfinished value can't be copied.
   */
  isLoading?: boolean;
  isAbleToCopy?: boolean;
  showBorderTop?: boolean;
  titleTestId?: string;
  textTestId?: string;
};

/** An address or a memo, letter by letter as it is copied. */
export function ReceiveAddressMemoSection({
  title,
  text,
  notes,
  isLoading = false,
  isAbleToCopy = true,
  showBorderTop = false,
  titleTestId,
  textTestId,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { save } = useClipboard();

  // Compares with the `text` of the render in which the button was pressed, even if the section
  // has been given another one since.
  const copy = async () => {
    const saving = save(text);
    // Read between starting the save and waiting for it. Read any later, the count could already
    // include a copy made elsewhere during the wait, and the comparison below would miss it.
    const own = copiesMade();
    if (!(await saving)) return;
    // Reading back at once would find the text just written, before another program had time to
    // replace it.
    await new Promise((resolve) => setTimeout(resolve, MALWARE_MS));
    // Something else was copied here since.
    if (copiesMade() !== own) return;
    // `undefined` means that the clipboard couldn't be read, which is no sign of tampering, so it
    // ends the check just as an equal text does.
    const copied = await readCopied();
    if (copied === undefined || copied === text) return;
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <ReceiveDetectMalwareBottomSheet address={text} replacedAddress={copied} close={close} />
      ),
    });
  };

  // `notes` goes through a ternary because with `&&` an empty string would itself become a child
  // of the `Box`, and React Native takes strings only inside `Text`.
  return (
    <Box px="m" pb="m" pt={showBorderTop ? 'm' : 'none'} borderTopWidth={showBorderTop ? 1 : 0} borderColor="outline">
      <Box flexDirection="row" alignItems="center" gap="m">
        <Box flex={1} gap="xxxs">
          <Text variant="label12" color="inkTertiary" testID={titleTestId}>
            {title}
          </Text>
          {isLoading ? (
            <DarkmodeSupportFade>
              <PlaceholderLine height={20} noMargin />
            </DarkmodeSupportFade>
          ) : (
            <Text variant="label14" fontFamily="IBMPlexMono-Regular" selectable testID={textTestId}>
              {text}
            </Text>
          )}
        </Box>
        {isAbleToCopy && (
          <IconButton
            accessibilityLabel={`${t('receive.copy.label')}: ${title}`}
            disabled={isLoading}
            onPress={() => void copy()}
            testID="btn-copy"
          >
            <Copy color={colors.productPrimary} />
          </IconButton>
        )}
      </Box>
      {notes ? (
        <Text variant="label12" color="alertDanger" mt="xxxs">
          {notes}
        </Text>
      ) : null}
    </Box>
  );
}
