/*
 * Holds the search text and the chosen network, and hands both to the field, the network button
 * and the list below. The field shows each letter at once, while the list waits for the text to
 * settle. The list also gets setSearch, so that a token added through the form can be searched for
 * on return.
 */
import { K_ALL_NETWORK_ITEM, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { SearchRow, SelectNetworkButton } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { FoundTokens, type FoundTokensProps } from './FoundTokens';

type Props = FoundTokensProps &
  Pick<ComponentProps<typeof FoundTokens>, 'screen'> & {
    initialNetwork?: W3WNetworkChoice;
    autoFocus?: boolean;
    onFocus?: () => void;
    /** The way out beside the field. */
    onPressCancel?: () => void;
  };

/** The wallet's tokens under a search field and a choice of networks: to send, to receive, or to tidy them. */
export function TokenSearch({
  initialNetwork = K_ALL_NETWORK_ITEM,
  autoFocus = false,
  onFocus,
  onPressCancel,
  ...list
}: Props) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // The given network counts only at the first mount; afterwards the choice belongs to this
  // component.
  const [network, setNetwork] = useState(initialNetwork);
  return (
    <>
      <SearchRow
        value={search}
        onChangeText={setSearch}
        hint={t('wallet.web3.token_search.placeholder')}
        autoFocus={autoFocus}
        onFocus={onFocus}
        onPressCancel={
          onPressCancel &&
          (() => {
            // Empties the search first, so nothing of it remains if the parent keeps this
            // component mounted.
            setSearch('');
            onPressCancel();
          })
        }
      />
      <Box px="m" pb="xs">
        <SelectNetworkButton network={network} onChange={setNetwork} />
      </Box>
      <FoundTokens {...list} {...{ search, setSearch, network }} />
    </>
  );
}
