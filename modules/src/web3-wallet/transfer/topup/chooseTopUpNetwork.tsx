/*
 * Opens a bottom sheet with the networks over which a coin can leave the exchange for the web3
 * wallet. The rows join two queries, the known blockchains and the ways out, and a press closes
 * the sheet and hands the chosen way to navigateTopUpFromRetail. A network that is closed for now
 * stays in the list, but can't be pressed.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useQueryBlockchains } from 'modules/web3-wallet/core/public';
import { W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { BottomSheetService, Box, Cell, Text } from 'packages/tessel-ui';
import { offeredNetworks, type RetailToken, useWaysOut } from './retailTokens';
import { useTopUpNavigationHelper } from './useTopUpNavigationHelper';

/** Asks on which network a coin is to come into the web3 wallet. */
export const chooseTopUpNetwork = (token: RetailToken) =>
  void BottomSheetService.show({
    // The sheet gets its own close, since a chosen network has to put it away.
    renderContent: ({ close }) => <BottomSheetChooseTokenNetwork token={token} onClose={close} />,
  });

function BottomSheetChooseTokenNetwork({ token, onClose }: { token: RetailToken; onClose: () => void }) {
  const { t } = useTranslation();
  const { navigateTopUpFromRetail } = useTopUpNavigationHelper();
  // Both answers are needed before there is a row to show. The second one is a function that finds
  // the way out for a network.
  const ways = combineQueries([useQueryBlockchains(), useWaysOut()], (chains, wayOf) =>
    offeredNetworks(token, chains).flatMap(({ network, chain }) => {
      const own = wayOf(network);
      // An empty list drops the network: of three on offer, one without a way out leaves two rows.
      // A closed way is still a way, so the text for no networks appears only where none has any.
      return own ? [{ chain, own }] : [];
    }),
  );
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {t('web3.add_token.select_network.bottom_sheet.title')}
      </Text>
      <Section
        of={ways}
        isWide
        loading={
          <Box px="m">
            <RowShapes length={2} />
          </Box>
        }
        empty={
          <Text variant="label14" color="inkSecondary" textAlign="center" px="m" py="l">
            {t('web3.top_up.no_network.desc', { currency: token.symbol })}
          </Text>
        }
      >
        {(list) =>
          list.map(({ chain, own }) => (
            <Cell
              key={chain.id}
              variant="cell-32"
              icon={<W3WNetworkLogo imageUrl={chain.image_url} size={32} />}
              title={chain.name}
              description={own.isClosed && 'Maintenance'}
              disabled={own.isClosed}
              opacity={own.isClosed ? 0.6 : 1}
              decoration={{ variant: 'icon-button' }}
              onPress={() => {
                // Closed first, so that the sheet doesn't stand over the page that comes next.
                onClose();
                // The way out doesn't carry the chain's type in the form needed here, so it is
                // added from the blockchain it was paired with.
                navigateTopUpFromRetail({ ...own, chainType: chain.chain_type });
              }}
              testIDProps={{ cell: `btn-network-${chain.name}` }}
            />
          ))
        }
      </Section>
    </Box>
  );
}
