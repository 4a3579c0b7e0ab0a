/*
 * Lets the customer set the source and destination wallets, or swap them. It holds no choice of
 * its own: the pair comes in as sides, and each change goes out through onChange as a whole new
 * pair. Pressing a side opens a bottom sheet whose choice passes through chooseWallet, while the
 * swap button exchanges the two directly.
 */
import { K_TRANSFER_BALANCE_TEST_LABEL, K_TRANSFER_DOVRA_WALLETS } from 'modules/pro/core/public';
import { TouchableList } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { SwapVertical } from 'packages/icons/SwapVertical';
import { BottomSheetService, Box, IconButton, Separator, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';
import { chooseWallet, getTransferUIData, type OwnWallet, type Sides } from './wallets';

const { LBL_FROM, LBL_TO, BTN_CHANGE } = K_TRANSFER_BALANCE_TEST_LABEL;
const SWAP = 40;

/** Where money comes from, and where it goes. */
export function WalletPicker({ sides, onChange }: { sides: Sides; onChange: (sides: Sides) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The side serves three purposes: it completes the key of the sheet's title, tells which wallet
  // is marked as chosen, and tells chooseWallet which end to change. The sheet works with the
  // sides as they were when it was opened.
  const ask = (side: keyof Sides) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <TransferWalletSelectionBottomSheet
          title={t(`pro.transfer.select_wallet.${side}.title`)}
          activeWalletType={sides[side]}
          onSelect={(wallet) => {
            // The sheet is told to close first, so the form takes the new pair after that.
            close();
            // The whole pair goes in, not just the picked wallet, because onChange expects both
            // sides at once.
            onChange(chooseWallet(sides, side, wallet));
          }}
        />
      ),
    });
  // The swap button floats over the right edge of both rows, and box-none lets touches beside it
  // reach them. It takes up 12 + 40 = 52 from the edge while each row pads 64, which leaves 12
  // between a row's content and the button. Swapping also moves an unset side: PRO to nothing
  // becomes nothing to PRO.
  return (
    <Box mx="m" borderWidth={1} borderColor="canvasOutline" borderRadius="s">
      <Side
        label={t('pro.transfer.confirm.from.label')}
        wallet={sides.source}
        onPress={() => ask('source')}
        testID={LBL_FROM}
      />
      <Separator ml="m" mr="xxxl" />
      <Side
        label={t('pro.transfer.confirm.to.label')}
        wallet={sides.destination}
        onPress={() => ask('destination')}
        testID={LBL_TO}
      />
      <Box position="absolute" right={12} top={0} bottom={0} justifyContent="center" pointerEvents="box-none">
        <IconButton
          width={SWAP}
          height={SWAP}
          bg="canvasSecondary"
          accessibilityLabel={t('pro.transfer.swap.label')}
          onPress={() => onChange({ source: sides.destination, destination: sides.source })}
          testID={BTN_CHANGE}
        >
          <SwapVertical width={20} height={20} color={colors.productPrimary} />
        </IconButton>
      </Box>
    </Box>
  );
}

type SideProps = { label: string; wallet?: OwnWallet; onPress: () => void; testID: string };

function Side({ label, wallet, onPress, testID }: SideProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Called without a wallet too, so it has to return a logo and a text for undefined. The paler
  // colour then marks the side as not chosen yet.
  const { Logo, text } = getTransferUIData(wallet);
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={52}
      pl="m"
      style={{ paddingRight: 64 }}
      accessibilityLabel={`${label}: ${t(text)}`}
      onPress={onPress}
      testID={testID}
    >
      <Text variant="label12" color="inkTertiary" width={40}>
        {label}
      </Text>
      <Logo width={24} height={24} color={wallet ? colors.inkPrimary : colors.inkTertiary} />
      <Text flexShrink={1} fontFamily="Inter-SemiBold" numberOfLines={1} color={wallet ? 'inkPrimary' : 'inkTertiary'}>
        {t(text)}
      </Text>
      <ChevronDown width={16} height={16} color={colors.inkTertiary} />
    </TouchableOpacity>
  );
}

type SheetProps = { title: string; activeWalletType?: OwnWallet; onSelect: (wallet: OwnWallet) => void };

/**
 * Offers every entry of K_TRANSFER_DOVRA_WALLETS in its given order, including the wallet already
 * on the other side; what such a choice means is left to onSelect. The radio mark and the
 * accessibility state use the same comparison, so they can't disagree, and with no active wallet
 * nothing is checked.
 */
function TransferWalletSelectionBottomSheet({ title, activeWalletType, onSelect }: SheetProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {title}
      </Text>
      {K_TRANSFER_DOVRA_WALLETS.map(({ Logo, text, walletType }) => (
        <TouchableList
          key={walletType}
          flexDirection="row"
          alignItems="center"
          gap="s"
          minHeight={56}
          px="m"
          accessibilityRole="radio"
          accessibilityState={{ checked: walletType === activeWalletType }}
          onPress={() => onSelect(walletType)}
          testID={`btn-wallet-${walletType.toLowerCase()}`}
        >
          <Logo width={24} height={24} color={colors.inkPrimary} />
          <Text flex={1}>{t(text)}</Text>
          <RadioMark chosen={walletType === activeWalletType} />
        </TouchableList>
      ))}
    </Box>
  );
}
