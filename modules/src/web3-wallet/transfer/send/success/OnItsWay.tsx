import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { PaperPlaneIcon } from './PaperPlaneIcon';

type Props = {
  title: string;
  text: string;
  onDone: () => unknown;
  /** Left out where there is nothing more to see in the web3 wallet. */
  onDetails?: () => unknown;
};

/** A send has been taken over. It hasn't arrived yet, and nobody says so. */
export function OnItsWay({ title, text, onDone, onDetails }: Props) {
  const { t } = useTranslation();
  return (
    <ResultScreen mark={<PaperPlaneIcon width={100} height={100} />} title={title} text={text} safeAreaTop={false}>
      <Box gap="xs">
        <Button buttonColor="staticLight" textColor="staticDark" onPress={() => void onDone()} testID="btn-done">
          {t('web3.send.in_progress.cta1')}
        </Button>
        {onDetails && (
          <Button variant="text-button" textColor="staticLight" onPress={() => void onDetails()} testID="btn-details">
            {t('web3.send.in_progress.cta2')}
          </Button>
        )}
      </Box>
    </ResultScreen>
  );
}
