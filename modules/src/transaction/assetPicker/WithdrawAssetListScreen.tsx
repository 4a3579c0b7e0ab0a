/*
 * Feeds the shared asset list with the customer's balances and, on a tap, goes on to the recipient
 * screen with the chosen currency group. Each row ends in a `Holding`, which shows the amount and
 * its worth in rupiah.
 */
import { useNavigation } from '@react-navigation/native';
import {
  BalanceText,
  FormattedBalanceText,
  formatRupiah,
  useQueryWalletBalanceList,
  type WalletBalanceListItem,
} from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { AssetList } from './AssetList';

/** Chooses which of the customer's coins is to go out. */
export default function WithdrawAssetListScreen() {
  const { navigationService, t } = useCommonProps();
  // `isError` is taken out because it is used in two ways. The list counts as failed only when
  // there are no rows at all, while each row gets the plain error and marks its own figures.
  const { isError, ...assets } = useQueryWalletBalanceList();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.send.header') });
  return (
    <AssetList
      // Only the balances may be missing: then each row says so.
      of={{ ...assets, isError: isError && !assets.data }}
      placeholder={t('pro.depowd.search')}
      subtitleOf={({ currencyGroup, name }) => (currencyGroup === 'IDR' ? t('pro.send.header.as_idrt') : name)}
      renderEnd={(asset) => <Holding asset={asset} isError={isError} />}
      testID="btn-withdraw"
      onSelect={({ currencyGroup }) => void navigationService.push('SendRecipientScreenV2', { currencyGroup })}
    />
  );
}

function Holding({ asset, isError }: { asset: WalletBalanceListItem; isError: boolean }) {
  const { currencyGroup, summarizedBalance, exchangeRate } = asset;
  const balance = readDecimalText(summarizedBalance);
  // IDR is already rupiah and needs no rate. For another coin a missing rate counts as 0, and a
  // balance that can't be read leaves this empty, so the rupiah line is left out.
  const rupiah = currencyGroup === 'IDR' ? balance : balance?.times(exchangeRate ?? 0);
  // Spread into every figure below, so that coin and rupiah amounts are hidden, or marked as
  // failed, together.
  const figure = { enableObfuscation: true, isError, textAlign: 'right' } as const;
  // Rounded to whole rupiah: 0.25 of a coin at 1,000,001 is 250,000.25 and shows as 250,000. A
  // balance of zero is still an object and thus truthy, so it is shown too.
  const inRupiah = rupiah && formatRupiah(rupiah.dp(0));
  return (
    <Box alignItems="flex-end" testID={`lbl-idr-${currencyGroup}`}>
      {currencyGroup === 'IDR' ? (
        <BalanceText {...figure} variant="label14" fontFamily="Inter-Medium">
          {inRupiah}
        </BalanceText>
      ) : (
        <>
          <FormattedBalanceText
            {...figure}
            variant="label14"
            fontFamily="Inter-Medium"
            value={summarizedBalance}
            prefix={currencyGroup}
          />
          {inRupiah && (
            <BalanceText {...figure} variant="label12" color="inkTertiary">
              {inRupiah}
            </BalanceText>
          )}
        </>
      )}
    </Box>
  );
}
