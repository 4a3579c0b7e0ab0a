/*
 * Turns what is typed into sites to open or words to search the web for. The text takes two paths:
 * the field follows each keystroke, while the rows are found from a settled copy that lags behind
 * it. Favourites, filled out with what the store knows of them, are the candidates for those rows.
 * A submit or a press on a found row goes through goTo, which has the text checked before anything
 * opens. Text that looks like a key or a recovery phrase stops all of this, and a notice takes the
 * place of the results.
 */
import { useSearchDebounceDuration, useW3WStore } from 'modules/web3-wallet/core/public';
import { Modal, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { SEARCH_ENGINE_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Search } from 'packages/icons';
import { Box, Button, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { isPrivateKey, isRecoveryPhrase } from 'packages/utils/mayBeKey';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactNode, useMemo, useState } from 'react';
import { isUrlValid, pageKey } from '../addresses';
import { useFavouriteSites } from '../favourites/useFavouriteSites';
import { BrowserFavicon } from '../sites/BrowserFavicon';
import { showNotSafe, useCheckSite } from '../sites/siteCheck';
import { AddressField } from './AddressField';
import { findRows } from './findRows';

type Props = {
  isVisible: boolean;
  /** The address of the page that is open. */
  lastUri: string | undefined;
  onClose: () => void;
  onOpen: (address: string) => void;
  onSearch: (words: string) => void;
};

/** Finds a site among the favourites, by its address or on the web. */
export function BrowserSearchModal({ isVisible, onClose, ...props }: Props) {
  return (
    <Modal isVisible={isVisible} animationIn="pulse" animationOut="fadeOut" onBackButtonPress={onClose}>
      <SearchPage {...props} onClose={onClose} />
    </Modal>
  );
}

function SearchPage({ lastUri = '', onClose, onOpen, onSearch }: Omit<Props, 'isVisible'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Begins with the open page's address, which can then be edited or typed over. A later change of
  // lastUri does not reach the field.
  const [keyword, setKeyword] = useState(lastUri);
  // Only the rows wait for this. Submitting uses the keyword as it stands, so a quick customer
  // does not send an older text.
  const settled = useSettled(keyword, useSearchDebounceDuration('W3WBrowserScreen'));
  const { sites } = useFavouriteSites();
  // Looked up by pageKey and not by the link itself, so the entries must have been stored under
  // the same key.
  const known = useW3WStore(({ W3WBrowser }) => W3WBrowser.favorites);
  const { check, checking, callOff } = useCheckSite();
  // A favourite that the store does not know still becomes a candidate, with its url alone. What
  // the store does know is spread last and wins over that.
  const candidates = useMemo(
    () => sites.data?.map(({ link }) => ({ url: link, ...known[pageKey(link)] })) ?? [],
    [sites.data, known],
  );
  // A phrase may have been pasted beside the address that stood there.
  const isSecret = isPrivateKey(keyword) || isRecoveryPhrase(keyword.replace(lastUri, ' '));
  // The secret is looked for in the keyword and not in the settled text, so the rows vanish with
  // the very keystroke or paste that makes it one, without the delay.
  const rows = useMemo(() => (isSecret ? [] : findRows(settled, candidates)), [isSecret, settled, candidates]);

  const type = (text: string) => {
    // Whoever types on wants something else.
    callOff();
    setKeyword(text);
  };
  const goTo = async (text: string, isAddress: boolean) => {
    // Kept as a function because it may run at once or only later, when the customer goes on in
    // spite of the warning.
    const go = () => (isAddress ? onOpen(text) : onSearch(text));
    const isSafe = await check(text);
    if (isSafe) return go();
    // Without a verdict nothing opens and the page stays, text and all, so the customer can submit
    // again. This has to be told apart from false, which brings the warning.
    if (isSafe === undefined) return;
    // The search closes first, so that the warning does not have to appear over it.
    onClose();
    void showNotSafe(text, go);
  };

  // An empty field or a secret makes a submit do nothing. Other text is trimmed, and isUrlValid
  // decides whether it is opened as an address or searched for. The web search row comes after the
  // found ones and takes the next number: with two sites found, their test ids end in 0 and 1 and
  // its own in 2.
  return (
    <ScreenContainer safeAreaBottom={false}>
      <Box flexDirection="row" alignItems="center" height={56} pl="m">
        <AddressField
          value={keyword}
          onChangeText={type}
          onSubmit={() => keyword && !isSecret && void goTo(keyword.trim(), isUrlValid(keyword.trim()))}
        />
        <Button variant="text-button" mx="m" onPress={onClose} testID="btn-cancel">
          {t('web3.browser.search.cancel.button_text')}
        </Button>
      </Box>
      <StyledScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" bounces={false}>
        {isSecret && <KeptBack />}
        {rows.map(({ url, title, faviconUrl }, index) => (
          <Row
            key={index}
            icon={<BrowserFavicon url={faviconUrl} size={24} iconColor="productPrimary" />}
            title={`Open ${title}`}
            text={url}
            isBusy={checking === url}
            onPress={() => void goTo(url, true)}
            testID={`btn-search-result-${index}`}
          />
        ))}
        {!isSecret && settled !== '' && SEARCH_ENGINE_URL !== '' && (
          <Row
            icon={<Search color={colors.productPrimary} />}
            title={t('web3.browser.search.google', { value: settled, interpolation: { escapeValue: false } })}
            onPress={() => onSearch(keyword)}
            testID={`btn-search-result-${rows.length}`}
          />
        )}
      </StyledScrollView>
    </ScreenContainer>
  );
}

/** In place of results: neither the exchange nor a search engine may read the key to a wallet. */
function KeptBack() {
  // The notice does not repeat what was typed.
  const { t } = useTranslation();
  return (
    <Box m="m" p="m" gap="xxs" bg="canvasSecondary" borderRadius="s" accessibilityRole="alert">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {t('web3.browser.search.secret.title')}
      </Text>
      <Text variant="label14" color="inkSecondary">
        {t('web3.browser.search.secret.desc')}
      </Text>
    </Box>
  );
}

type RowProps = {
  icon: ReactNode;
  title: string;
  /**
   * Left out for the web search, which has no address to show below its title.
   */
  text?: string;
  isBusy?: boolean;
  onPress: () => void;
  testID: string;
};

/**
 * While its site is being checked, a row shows a spinner in place of the arrow and tells screen
 * readers that it is busy.
 */
function Row({ icon, title, text, isBusy = false, onPress, testID }: RowProps) {
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={64}
      px="m"
      py="xs"
      borderRadius="none"
      borderBottomWidth={0.5}
      borderColor="borderSecondary"
      onPress={onPress}
      accessibilityState={{ busy: isBusy }}
      testID={testID}
    >
      {icon}
      <Box flex={1}>
        <Text variant="label14" numberOfLines={1}>
          {title}
        </Text>
        {text && (
          <Text variant="label12" color="inkSecondary" numberOfLines={1}>
            {text}
          </Text>
        )}
      </Box>
      {isBusy ? <LoadingCircle size="small" /> : <ChevronRight color={colors.inkTertiary} />}
    </TouchableHighlight>
  );
}
