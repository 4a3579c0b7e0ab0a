/*
 * Offers the two answers to a dapp's request, a slide to confirm and a button to reject, and
 * passes each to its callback.
 */
import { SwipeableButton } from 'modules/shared/controls/SwipeableButton';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';

/**
 * `isReady` holds back only the slide; rejecting is possible at any time. `SignMessageSheet`
 * leaves it false until the whole message is on show.
 */
type Props = { isReady?: boolean; onConfirm: () => void; onReject: () => void };

/** Yes takes a whole movement, no one press. */
export function Decision({ isReady = true, onConfirm, onReject }: Props) {
  const { t } = useTranslation();
  return (
    <Box gap="xs">
      <SwipeableButton disabled={!isReady} onToggle={onConfirm} testID="btn_slide_to_confirm_send" />
      <Button variant="tertiary" onPress={onReject} testID="btn-reject">
        {t('web3.wallet_connect.bottom_sheet.cta2')}
      </Button>
    </Box>
  );
}
