/*
 * Opens a bottom sheet with the networks of one asset and tells the caller which one was pressed.
 * `chooseNetwork` returns nothing, so the choice arrives only through the callbacks. The sheet
 * fetches the networks itself, and `Section` picks between row shapes, a text for an empty list
 * and the rows.
 */
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { renameIDRT } from 'modules/pro/core/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Cell, Separator, Text } from 'packages/tessel-ui';
import { useQueryNetworkReference } from './proWallet';
import { WaysToReceive } from './WaysToReceive';

type Question = {
  /** Code of the asset that comes in or goes out. */
  symbol: string;
  /**
   * Changes only the header and the text for an empty list; the networks are asked for in the same
   * way for both.
   */
  transactionType: 'receive' | 'send';
  /**
   * Gets the name as the exchange's list has it, the same text that the row shows.
   */
  onNetwork: (name: string) => void;
  /** Left out where only an address will do. */
  onUsername?: () => void;
};

/** Asks on which of its networks an asset of the Pro wallet travels. */
export const chooseNetwork = ({ onNetwork, onUsername, ...asset }: Question) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <ChooseNetworkBottomSheet
        {...asset}
        onNetwork={(name) => {
          // Closes first, because the callback may navigate or change the screen underneath.
          close();
          onNetwork(name);
        }}
        onUsername={
          onUsername &&
          (() => {
            // Wrapped only if the caller gave a callback. Otherwise `undefined` is passed on, and
            // not a function that would close the sheet and lead nowhere.
            close();
            onUsername();
          })
        }
      />
    ),
  });

function ChooseNetworkBottomSheet({ symbol, transactionType, onNetwork, onUsername }: Question) {
  const { t } = useTranslation();
  const networks = useQueryNetworkReference({ asset: symbol, enabled: true });
  // Only for texts: the query above needs the code as the caller gave it.
  const token = renameIDRT(symbol);
  return (
    <Box pb="m" flexShrink={1}>
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {transactionType === 'receive' ? t('pro.receive.tray.header', { token }) : t('pro.send.tray.network')}
      </Text>
      <Section
        of={networks}
        isWide
        loading={
          <Box px="m">
            <RowShapes length={3} />
          </Box>
        }
        empty={
          <Text textAlign="center" color="inkSecondary" px="m" py="l">
            {t(transactionType === 'receive' ? 'receive.gone' : 'pro.send.gone', { token })}
          </Text>
        }
      >
        {(list) => (
          <WaysToReceive onUsername={onUsername}>
            {list.map(({ name }, index) => (
              <Box key={name}>
                {index > 0 && <Separator />}
                <Cell
                  variant="cell-24"
                  icon={<ProAssetLogo assetType="network" symbol={name} width={24} height={24} />}
                  title={name}
                  decoration={{ variant: 'icon-button' }}
                  onPress={() => onNetwork(name)}
                  testIDProps={{ cell: `btn-choose-network-${name}` }}
                />
              </Box>
            ))}
          </WaysToReceive>
        )}
      </Section>
    </Box>
  );
}
