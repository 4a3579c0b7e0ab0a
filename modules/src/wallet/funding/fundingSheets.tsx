import { useTranslation } from 'packages/i18n';
import { Bank, Receive, Send } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Cell, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';

type Way = {
  Icon: IconComponent;
  title: string;
  text: string;
  route: 'TopupRecentScreen' | 'TopUpAssetListScreen' | 'WithdrawScreenV2' | 'WithdrawAssetListScreen';
  testID?: string;
};

const waysIn: Way[] = [
  {
    Icon: Bank,
    title: 'pro.deposit.bank.ewallet.bottomsheet.title.no_currency',
    text: 'pro.deposit.bank.ewallet.bottomsheet.desc',
    route: 'TopupRecentScreen',
    testID: 'btn-deposit-idr',
  },
  {
    Icon: Receive,
    title: 'pro.deposit.crypto_asset.bottomsheet.title',
    text: 'pro.deposit.crypto_asset.bottomsheet.desc',
    route: 'TopUpAssetListScreen',
    testID: 'btn-deposit-crypto',
  },
];
const waysOut: Way[] = [
  {
    Icon: Bank,
    title: 'pro.withdraw.idr_bank.bottomsheet.title',
    text: 'pro.withdraw.idr_bank.bottomsheet.desc',
    route: 'WithdrawScreenV2',
  },
  {
    Icon: Send,
    title: 'withdraw.header.send',
    text: 'pro.withdraw.send_crypto.desc',
    route: 'WithdrawAssetListScreen',
  },
];

type SheetProps = { close: () => void };

/** How money comes in: rupiah or coins. */
export const TopUpBottomSheet = ({ close }: SheetProps) => (
  <Ways title="pro.deposit.header" ways={waysIn} close={close} />
);

/** How money goes out. */
export const WithdrawBottomSheet = ({ close }: SheetProps) => (
  <Ways title="pro.withdraw.header" ways={waysOut} close={close} />
);

function Ways({ title, ways, close }: SheetProps & { title: string; ways: Way[] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="s">
        {t(title)}
      </Text>
      {ways.map(({ Icon, route, testID, ...way }) => (
        <Cell
          key={route}
          variant="cell-24"
          icon={<Icon width={24} height={24} color={colors.inkPrimary} />}
          title={t(way.title)}
          description={t(way.text)}
          descriptionStyle={{ color: 'inkSecondary', numberOfLines: undefined }}
          decoration={{ variant: 'icon-button' }}
          onPress={() => {
            void navigationService.navigate(route);
            close();
          }}
          testIDProps={{ cell: testID }}
        />
      ))}
    </Box>
  );
}
