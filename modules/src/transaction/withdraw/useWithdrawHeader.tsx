/*
 * Gives a withdrawal screen its title and a help button at the right of its header. The button
 * opens the web page about withdrawal limits, through a hook that other places can use for the
 * same page.
 */
import { useNavigation } from '@react-navigation/native';
import { openWebViewScreen } from 'packages/components';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { IconButton, useNavigationHeader, useTheme } from 'packages/tessel-ui';

const help = {
  en: { link: `${K_LINK_WEB}/en/faq/maximum-withdrawal`, title: 'Rupiah Balance Withdrawal' },
  id: { link: `${K_LINK_WEB}/faq/maksimal-penarikan`, title: 'Pencairan Saldo Rupiah' },
};

/** Opens what there is to know about the limits of withdrawals. */
export function useOpenLimitHelp() {
  const { language } = useTranslation().i18n;
  // Only 'en' itself gives the English page and title; any other language gets the Indonesian
  // ones.
  const { link, title } = language === 'en' ? help.en : help.id;
  return () => void openWebViewScreen(link, title);
}

export function useWithdrawHeader(): void {
  const { t } = useTranslation();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('withdraw.header'),
    headerRight: <WithdrawScreensRightHeaderIcon />,
  });
}

/**
 * The hook useOpenLimitHelp runs while this renders, as hooks must, and what it returns becomes
 * the press handler.
 */
function WithdrawScreensRightHeaderIcon() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <IconButton variant="icon-20" accessibilityLabel={t('withdraw.limit.cta')} onPress={useOpenLimitHelp()}>
      <HelpOutline width={20} height={20} color={colors.inkPrimary} />
    </IconButton>
  );
}
