import { BottomSheetService } from 'packages/tessel-ui';
import { WalletAssetDetailBottomSheet } from './WalletAssetDetailBottomSheet';

/** What the customer has of an asset, and all that can be done with it. */
export const openAsset = (symbol: string): void =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <WalletAssetDetailBottomSheet close={close} symbol={symbol} />,
  });
