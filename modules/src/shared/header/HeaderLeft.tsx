/*
 * Shows a back button and a matching status bar, but only when the root navigator has somewhere to
 * go back to. The navigator arrives through a promise after mounting and is kept in state, and the
 * press goes to that same object. One background colour serves both the status bar and the choice
 * of a readable arrow.
 */
import { StatusBar } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Back } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { IconButton, useTheme } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { getReadibilityColor } from '../cards/getReadibilityColor';

type Navigator = Awaited<ReturnType<typeof navigationService.getNavigator>>;

/** A back button for screens without a header. */
export function HeaderLeft({ backgroundColor }: { backgroundColor?: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const [navigator, setNavigator] = useState<Navigator>();
  const background = backgroundColor ?? colors.canvasElevation;

  useEffect(() => {
    void navigationService.getNavigator().then((root) => setNavigator(root));
  }, []);

  // Also the case on the first render, before the navigator is there; the status bar is then left
  // alone too.
  if (!navigator?.canGoBack()) return null;
  return (
    <>
      <StatusBar backgroundColor={background} />
      <IconButton
        testID="btn-back"
        accessibilityLabel={t('header.back.label')}
        containerProps={{ ml: -8 }}
        onPress={() => navigator.goBack()}
      >
        <Back color={getReadibilityColor(background, { colors })} />
      </IconButton>
    </>
  );
}
