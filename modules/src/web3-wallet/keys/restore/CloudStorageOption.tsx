/*
 * Draws one cloud as a row with a radio mark, and under its title the account of the last backup.
 * The same line about the account is exported for a page that shows no choice. Whether a row can
 * be pressed follows from the service and that account together.
 */
import { CloudService } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText, Text, TouchableOpacity } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';

type Props = {
  cloudService: CloudService;
  isSelected: boolean;
  /** The account that the last backup went to. */
  lastSavedEmail: string;
  title: string;
  onPress: (service: CloudService) => void;
};

/** One of the clouds that may have the backup. A Drive that never got one can't be chosen. */
export function CloudStorageOption({ cloudService, isSelected, lastSavedEmail, title, onPress }: Props) {
  const { t } = useTranslation();
  // Only Drive is barred for want of an account: with none recorded, the Drive row is disabled and
  // says so, while the iCloud row can still be pressed.
  const isEmpty = cloudService === CloudService.gDrive && !lastSavedEmail;
  return (
    <TouchableOpacity
      onPress={() => onPress(cloudService)}
      disabled={isEmpty}
      accessibilityRole="radio"
      aria-checked={isSelected}
    >
      <Box flexDirection="row" alignItems="center" minHeight={64} py="xs" borderBottomWidth={1} borderColor="outline">
        <Box flex={1}>
          <Text variant="label14">{title}</Text>
          <LastSavedCloudStorageText lastSavedEmail={lastSavedEmail} />
          {isEmpty && (
            <Text variant="label12" color="inkTertiary">
              {t('web3.restore_v2.not_saved.desc')}
            </Text>
          )}
        </Box>
        <RadioMark chosen={isSelected} />
      </Box>
    </TouchableOpacity>
  );
}

/**
 * Gives nothing at all where no account is known, so callers needn't check first.
 */
export const LastSavedCloudStorageText = ({ lastSavedEmail }: { lastSavedEmail: string }) =>
  lastSavedEmail ? (
    <MarkedText
      i18nKey={'web3\u200b.\u200brestore_\u200bv2\u200b.\u200blast_\u200bsaved.\u200bdesc'}
      values={{ email: lastSavedEmail }}
      marks={['plain', 'strong']}
      variant="label12"
      color="inkTertiary"
    />
  ) : null;
