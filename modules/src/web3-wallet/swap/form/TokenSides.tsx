/*
 * Sets the two sides of a swap one above the other, with a button between them that turns them
 * round. The spent side turns what is typed into the form's entry; the received side only shows
 * what the quote gives. Both draw themselves through TokenCard and work out their worth from the
 * shown quote's price, or from the token's own while there is none. Tokens are picked on a search
 * screen, which hands its choice back to the form through a callback.
 */
import { amountFontSize } from 'modules/shared/amount/amountFontSize';
import { readTyped } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { w3wFormatCryptoAmount } from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { SwapVertical } from 'packages/icons/SwapVertical';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, SnackbarService, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { useTracking } from 'packages/tracking';
import { bn } from 'packages/utils/bn';
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput } from 'react-native';
import { writeWorth } from '../engine/writeWorth';
import {
  K_TRACKING_DOVRA_WEB3_SWAP_SELECT_TOKEN,
  K_TRACKING_DOVRA_WEB3_SWAP_SHOW_TOKENS_LIST,
  K_TRACKING_DOVRA_WEB3_SWAP_SWITCH_TOKEN,
} from '../events';
import type { SwapSide, W3WSwapToken } from '../tokens/swapTokens';
import { TokenCard } from './TokenCard';
import type { SwapFormState } from './useSwapForm';

/** Both sides of the swap, and the button that turns them round. */
export function TokenSides({ form }: { form: SwapFormState }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { inToken, outToken } = form;

  // Makes the press handler for one side. The search needs a network, so without one a press does
  // nothing.
  const search = (side: SwapSide) => () => {
    const { chain } = form;
    if (!chain) return;
    Keyboard.dismiss();
    // The analytics say 'spend' and 'get' where the form and the search screen say 'in' and 'out'.
    const type = side === 'in' ? 'spend' : 'get';
    // Settled before the search opens, so the answer goes to the side that asked for it.
    const choose = side === 'in' ? form.chooseIn : form.chooseOut;
    void navigationService.navigate('W3WSwapTokenSearchScreen', {
      blockchain: chain,
      type: side,
      onSelected: (token) => {
        choose(token);
        logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SELECT_TOKEN, { contract: token.contract_address, name: token.name, type });
      },
    });
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SHOW_TOKENS_LIST, { type });
  };

  // The tokens logged are those of the render before the turn, although form.turn runs first. A
  // side without a token is logged with an empty id and name.
  const turn = () => {
    form.turn();
    const about = (token?: W3WSwapToken) => ({ id: token?.id ?? '', name: token?.name ?? '' });
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SWITCH_TOKEN, { token1: about(inToken), token2: about(outToken) });
  };

  return (
    <Box>
      <Spent form={form} onSearch={search('in')} />
      <Box height={8} alignItems="center" justifyContent="center" zIndex={1}>
        <IconButton
          variant="icon-20"
          bg="canvasPrimary"
          borderWidth={1}
          borderColor="outline"
          borderRadius="s"
          onPress={turn}
          accessibilityLabel={t('web3.swap.turn.label')}
          testID="btn-switch-spend-get-token"
        >
          <SwapVertical width={20} height={20} color={colors.productPrimary} />
        </IconButton>
      </Box>
      <Received form={form} onSearch={search('out')} />
    </Box>
  );
}

type Props = { form: SwapFormState; onSearch: () => void };

function Spent({ form, onSearch }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // A width to start from, until onLayout reports the real one and the font size is worked out
  // again.
  const [room, setRoom] = useState(160);
  const { inToken: token, entry, max, isAboveBalance } = form;
  // The quote's price comes first, so that the worth agrees with the quote on display. With
  // neither price writeWorth gives undefined and the line stays empty.
  const price = form.quote.shown?.quotes.swap.in_token?.price ?? token?.price;
  // An empty entry stays empty instead of going through toShown, which lets the placeholder
  // appear.
  const shown = entry && toShown(entry, token?.decimal);
  // Never larger than 24, however much room there is: an answer of 30 becomes 24, while 18 stays
  // 18. An empty field is measured as '0', like its placeholder.
  const fontSize = Math.min(24, amountFontSize('', shown || '0', room));
  // New text is read against the entry before it, with '0' standing for an empty one. The preview
  // and onChangeText both use this, so what the field previews is what the form gets.
  const read = (typed: string) => readTyped(entry || '0', typed, token?.decimal);
  // A press anywhere on the card focuses the field. There is no field without a token or while the
  // maximum is awaited, and then the empty ref makes the press do nothing. An amount above the
  // balance turns red, and the alert takes the place of its worth, with two lines to fit in.
  return (
    <TokenCard
      side="in"
      token={token}
      isLoading={form.isLoading.in}
      onSearch={onSearch}
      onPress={() => field.current?.focus()}
      isFocused={isFocused}
      corner={
        token && (
          <TouchableOpacity
            px="xs"
            py="xxs"
            borderRadius="xs"
            bg="subduedProduct"
            hitSlop={8}
            flexShrink={1}
            onPress={max.want}
            testID="btn-set-max-spend-token"
          >
            <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary" numberOfLines={1}>
              {`${t('web3.swap.home.max_value.label')} ${w3wFormatCryptoAmount(token.balance, token.symbol)}`}
            </Text>
          </TouchableOpacity>
        )
      }
    >
      {max.isWanted && <LoadingBubble size={40} />}
      {token && !max.isWanted && (
        <Box alignSelf="stretch" onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
          <BareInput
            ref={field}
            value={shown}
            isGrouped
            preview={(typed) => toShown(read(typed), token.decimal)}
            onChangeText={(typed) => form.type(read(typed))}
            onFocusChange={setIsFocused}
            placeholder="0"
            keyboardType="decimal-pad"
            accessibilityLabel={t('web3.swap.spend.token.header')}
            aria-invalid={isAboveBalance}
            style={[styles.amount, { fontSize, color: colors[isAboveBalance ? 'inkDanger' : 'inkPrimary'] }]}
            testID="input-spend-token-value"
          />
          <Text
            variant="label12"
            textAlign="right"
            color={isAboveBalance ? 'inkDanger' : 'inkTertiary'}
            numberOfLines={isAboveBalance ? 2 : 1}
            role={isAboveBalance ? 'alert' : undefined}
            testID="lbl-idr-currency-spend-token-value"
          >
            {isAboveBalance ? t('quick_swap.above_balance.label') : writeWorth(form.amount.toFixed(), price)}
          </Text>
        </Box>
      )}
    </TokenCard>
  );
}

function Received({ form, onSearch }: Props) {
  const { t } = useTranslation();
  // A missing amount counts as zero, and zero isn't drawn, so this side stays empty until a quote
  // gives something.
  const { outToken: token, received = '0', quote } = form;
  // Prices renew themselves every few seconds: only a first one is waited for.
  const isWaiting = quote.isFetching && !quote.shown;
  // Worth is rounded up to whole rupiah: 0.3 of a token at a price of 15000.5 is 4500.15, which is
  // written as 4501.
  const price = quote.shown?.quotes.swap.out_token?.price ?? token?.price;
  // This amount can't be typed, so a press explains that instead. The amount has the same handler
  // as the card, because a touchable inside the card takes the press for itself.
  const explain = () =>
    void SnackbarService.show({
      description: t('web3.swap.error_get.desc'),
      actionText: t('web3.swap.status.swap_in_progress.cta'),
      offset: 16,
    });
  return (
    <TokenCard side="out" token={token} isLoading={form.isLoading.out} onSearch={onSearch} onPress={explain}>
      {isWaiting && <LoadingBubble size={40} />}
      {!isWaiting && token && bn(received).gt(0) && (
        <TouchableOpacity alignItems="flex-end" hitSlop={8} onPress={explain}>
          <Text style={styles.amount} fontSize={24} numberOfLines={1} testID="lbl-get-token-value">
            {w3wFormatCryptoAmount(received)}
          </Text>
          <Text variant="label12" color="inkTertiary" numberOfLines={1} testID="lbl-idr-currency-spend-token-value">
            {writeWorth(received, price)}
          </Text>
        </TouchableOpacity>
      )}
    </TokenCard>
  );
}

/**
 * The height is fixed, so the card doesn't move when a long amount makes the font smaller. Tabular
 * figures are equally wide, which keeps the digits from shifting as they change.
 */
const styles = StyleSheet.create({
  amount: {
    fontFamily: 'NeueHaasGroteskDisplayPro',
    fontVariant: ['tabular-nums'],
    lineHeight: 32,
    height: 32,
    textAlign: 'right',
  },
});
