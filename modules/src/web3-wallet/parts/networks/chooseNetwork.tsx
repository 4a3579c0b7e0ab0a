/*
 * Draws a network's picture with its name, and asks for a network in a bottom sheet. chooseNetwork
 * opens the sheet; inside it, Networks runs the query that it was handed and lists the result as
 * radio buttons. A press passes the network to onChoose, which is the sheet's own answer, and so
 * reaches the caller. The entry for all networks takes the same path as a real one and is told
 * apart by its id.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { K_ALL_NETWORK_ITEM, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { AllFeature } from 'packages/icons/AllFeature';
import type { QueryState } from 'packages/network';
import { BottomSheetService, Box, RadioButton, Text, useTheme } from 'packages/tessel-ui';
import { W3WNetworkLogo } from '../W3WTokenLogo';

/** Its picture, and what it is called; one stands for all of them. */
export function NetworkName({ network, size = 24 }: { network: W3WNetworkChoice; size?: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Compared by id, so a copy of the item counts as well. Its name then comes from the
  // translations and its picture from an icon, not from the item's own fields.
  const isAll = network.id === K_ALL_NETWORK_ITEM.id;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" flexShrink={1}>
      {isAll ? (
        <AllFeature width={size} height={size} color={colors.productPrimary} aria-hidden />
      ) : (
        <W3WNetworkLogo imageUrl={network.image_url} size={size} />
      )}
      <Text variant="label14" numberOfLines={1} flexShrink={1}>
        {isAll ? t('wallet.web3.all_networks.tab') : network.name}
      </Text>
    </Box>
  );
}

type Question<Network extends W3WNetworkChoice> = {
  title: string;
  /** Gets the query, and so the networks also when they come after the sheet. */
  useNetworks: () => QueryState<Network[]>;
  /** The present choice. */
  chosen?: W3WNetworkChoice;
  /** Offers all of them as the first choice. */
  hasAll?: boolean;
};

/** Asks for a network; undefined when the sheet was closed without a choice. */
export const chooseNetwork = <Network extends W3WNetworkChoice>(question: Question<Network>) =>
  BottomSheetService.ask<Network | typeof K_ALL_NETWORK_ITEM>({
    title: question.title,
    // Networks is rendered as a component, so useNetworks runs as a hook inside the sheet and can
    // redraw it when the list arrives.
    renderContent: ({ answer }) => <Networks {...question} onChoose={answer} />,
  });

type Props<Network extends W3WNetworkChoice> = Question<Network> & {
  onChoose: (network: Network | typeof K_ALL_NETWORK_ITEM) => void;
};

function Networks<Network extends W3WNetworkChoice>({ useNetworks, chosen, hasAll, onChoose }: Props<Network>) {
  // A hook that comes as a prop: it has to be the same function for as long as the sheet is open,
  // or React would meet other hooks than in the render before.
  const networks = useNetworks();
  return (
    <Box pb="m">
      <Section
        of={networks}
        isWide
        loading={
          <Box px="m">
            <RowShapes length={3} />
          </Box>
        }
      >
        {(list) =>
          [...(hasAll ? [K_ALL_NETWORK_ITEM] : []), ...list].map((network) => (
            <RadioButton.Item
              key={network.id}
              status={network.id === chosen?.id ? 'CHECKED' : 'UNCHECKED'}
              onPress={() => onChoose(network as Network)}
              testID={`select-network-${network.name}`}
            >
              <NetworkName network={network} />
            </RadioButton.Item>
          ))
        }
      </Section>
    </Box>
  );
}
