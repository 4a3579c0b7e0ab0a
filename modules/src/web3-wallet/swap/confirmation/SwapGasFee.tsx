/*
 * Shows the network fee of a swap and, on EVM chains, lets the customer pick its speed. The speed
 * row opens a sheet with the levels, and the chosen one goes back to the page through setLevel,
 * from where the level and fee shown here are read. A tap on the fee's label opens another sheet
 * that explains it. Whether a fee can be paid is asked of the page's canPay both here and in the
 * speed sheet, so the two judge by the same rule.
 */
import {
  ChainType,
  getTransferGasFeeName,
  K_BLOCKCHAIN_FEE_OPTIONS,
  rupiahText,
  type W3WBlockchain,
  w3wFormatCryptoAmount,
} from 'modules/web3-wallet/core/public';
import { SpeedItem, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { LoadingBubble } from 'packages/components/loaders';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, MarkedText, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useGetSwapNativeToken } from '../engine/useSwapToken';
import { K_TRACKING_DOVRA_WEB3_SWAP_CHANGE_FEE_EVM } from '../events';
import type { Speed, SwapConfirmation } from './useSwapConfirmation';

/** What the network takes, and how fast it shall be. */
export function SwapGasFee({ page }: { page: SwapConfirmation }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { asked, fee, balance, canPay, feeAt, level } = page;
  const { blockchain } = asked;
  // Decides two things: whether there is a speed row at all, and whether the warning is judged by
  // the low level or by the single fee.
  const isEvm = blockchain.chain_type === ChainType.evm;
  // An empty text stands in where the network names no native coin, so the sentences and amounts
  // below can still be built.
  const symbol = blockchain.native_token?.symbol ?? '';
  // Where the cheapest speed can't be paid, no choice helps.
  const least = isEvm ? feeAt('low') : fee;
  // Stays false while the balance or the fee is unknown, so no warning shows before both are
  // there. A chosen level that costs too much does not raise it as long as the low one can be
  // paid. Once true, it also disables the speed choice.
  const isShort = Boolean(balance.data && least && !canPay(least.totalGasFee));
  // Left undefined when nothing is short, so that each text below keeps its own colour.
  const ink = isShort ? 'inkDanger' : undefined;
  return (
    <Box px="m" py="xs" borderWidth={1} borderColor="outline" borderRadius="m">
      {isEvm && (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={40}>
          <Text variant="label14" color="inkSecondary">
            {t(' web3.history.details.speed.label')}
          </Text>
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            gap="xxs"
            hitSlop={12}
            disabled={isShort || !fee}
            onPress={() => void chooseSpeed(page)}
            testID="select-processing-speed"
          >
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t(getTransferGasFeeName(level))}
            </Text>
            <ChevronDown width={12} height={12} color={colors.inkSecondary} aria-hidden />
          </TouchableOpacity>
        </Box>
      )}
      <Box flexDirection="row" justifyContent="space-between" gap="m" py="xs" testID="item-est-total-blockchain-fee">
        <TouchableOpacity flex={1} gap="xxxs" hitSlop={4} onPress={() => explainFee(blockchain)}>
          <Box flexDirection="row" alignItems="center" gap="xxs">
            <Text variant="label14" color="inkSecondary" flexShrink={1}>
              {t(' web3.swap.confirmation.estimate.fee.label')}
            </Text>
            <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
          </Box>
          <Text variant="label12" color={ink ?? 'inkTertiary'} role={isShort ? 'alert' : undefined}>
            {t(isShort ? 'web3.swap.insufficient_fee_network.label' : 'web3.swap.paid_token_network.label', {
              network: blockchain.name,
              token: symbol,
            })}
          </Text>
        </TouchableOpacity>
        {fee ? (
          <Box alignItems="flex-end">
            <Text variant="label14" fontFamily="Inter-SemiBold" color={ink}>
              {w3wFormatCryptoAmount(fee.totalGasFee.toFixed(), symbol)}
            </Text>
            <Text variant="label12" color={ink ?? 'inkTertiary'}>
              {rupiahText(fee.fiatPrice)}
            </Text>
          </Box>
        ) : (
          page.quote.isFetching && <LoadingBubble size={40} />
        )}
      </Box>
    </Box>
  );
}

/**
 * The sheet works with the page object of the render that opened it.
 */
const chooseSpeed = (page: SwapConfirmation) =>
  BottomSheetService.show({ renderContent: ({ close }) => <Speeds page={page} close={close} /> });

function Speeds({ page, close }: { page: SwapConfirmation; close: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const symbol = page.asked.blockchain.native_token?.symbol ?? '';
  // Logs the choice, hands it to the page and closes the sheet last. It is reached only for a
  // level that can be paid, since the press handler checks isOpen first.
  const choose = (level: Speed) => {
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_CHANGE_FEE_EVM, { level });
    page.setLevel(level);
    close();
  };
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('web3.swap.gas_fee.label')}
      </Text>
      <Text variant="label14" color="inkTertiary" px="m" pt="m">
        {t('web3.swap.processing_speed.bottom_sheet.label')}
      </Text>
      <Box accessibilityRole="radiogroup">
        {K_BLOCKCHAIN_FEE_OPTIONS.map((level) => {
          const cost = page.feeAt(level);
          // A level whose cost is not known is left out, so no speed is offered without its price.
          if (!cost) return null;
          // Judged for each level by itself: the low one may be open while a faster one stays
          // visible but cannot be chosen, with a note naming the coin that is lacking.
          const isOpen = page.canPay(cost.totalGasFee);
          return (
            <SpeedItem
              key={level}
              level={level}
              symbol={symbol}
              cost={cost}
              isChosen={page.level === level}
              isOpen={isOpen}
              note={isOpen ? undefined : `Insufficient ${symbol}`}
              onPress={() => isOpen && choose(level)}
              testID={`item-${t(getTransferGasFeeName(level)).toLowerCase()}-gas-fee`}
            />
          );
        })}
      </Box>
    </Box>
  );
}

/**
 * Takes the blockchain alone, as the explanation depends on the network and not on the amounts of
 * this swap.
 */
const explainFee = (blockchain: W3WBlockchain) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <BottomSheetSwapFee blockchain={blockchain} close={close} />,
  });

function BottomSheetSwapFee({ blockchain, close }: { blockchain: W3WBlockchain; close: () => void }) {
  const { t } = useTranslation();
  // Fetched only for the picture. Until it arrives the token's image address is undefined, while
  // the network's logo and the coin's name in the text come from the blockchain that was passed in
  // and need no waiting.
  const coin = useGetSwapNativeToken(blockchain);
  const network = blockchain.name;
  return (
    <SheetMessage
      image={<W3WTokenLogo tokenImageUrl={coin.data?.image_url} networkImageUrl={blockchain.image_url} />}
      title={t('web3.swap.blockchain_fee.bottomsheet.header', { network })}
      text={t('web3.swap.blockchain_fee.bottomsheet.desc1')}
    >
      <Box gap="s" p="m" mb="s" borderRadius="s" bg="canvasSecondary">
        <MarkedText
          i18nKey="web3.swap.blockchain_fee.bottomsheet.trx.desc"
          values={{ network }}
          marks={['plain', 'strong']}
          variant="label14"
        />
        <MarkedText
          i18nKey="web3.swap.blockchain_fee.bottomsheet.token.desc"
          marks={['plain', 'strong']}
          variant="label14"
        />
      </Box>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="m">
        {t('web3.swap.blockchain_fee.bottomsheet.desc2', { network, token: blockchain.native_token?.name })}
      </Text>
      <Button onPress={close} testID="btn-ok-understand">
        {t('web3.swap.bottom_sheet.confirmation.cta1')}
      </Button>
    </SheetMessage>
  );
}
