/*
 * Turns a typed or picked target price into a new alert for one coin. The first usable ticker
 * price fills the amount field; after that, typing and the percent buttons write the same `amount`
 * text, and the target, the alert's direction and its reach are derived from it on each render.
 * Until a price is known, direction and reach stay undefined and the alert can't be sent. Sending
 * goes through the mutation in queries.ts: success leads back, failure leaves the entry in place
 * for another try.
 */
import { useNavigation } from '@react-navigation/native';
import { DiffPriceText, useQueryMarketTickers, useQueryWallet, WalletLogo } from 'modules/coins/public';
import { AmountTextInput } from 'modules/shared/amount/AmountTextInput';
import { toShown } from 'modules/shared/amount/entryForm';
import { toPriceEntry, typePrice } from 'modules/shared/amount/priceEntry';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { Figure } from 'modules/shared/states/Figure';
import { useAuth } from 'packages/auth';
import { KeyboardAvoidingView, ScreenContainer } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ChevronDown } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { KeyboardOpenView } from 'packages/platform/keyboard';
import { Box, Button, MarkedText, Text, TouchableHighlight, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { useRef, useState } from 'react';
import type { NewPriceAlert } from './api';
import { FrequencyField } from './FrequencyField';
import { IndicatorSelectScrollView } from './IndicatorSelectScrollView';
import { useMutateCreatePriceAlert } from './queries';
import { isWithinReach, targetAt, typeOf } from './targets';
import { useLeaveAtLimit } from './useLeaveAtLimit';

/** The customer chooses the price of a coin at which they want to be told. */
export default function CreatePriceAlertScreen() {
  const { t, colors, route } = useCommonProps<'CreatePriceAlertScreen'>();
  // Opened without a coin, as from the debug page, the screen is about BTC.
  const currencyGroup = route.params?.currencyGroup || 'BTC';
  useNavigationHeader({ navigation: useNavigation(), title: t('setalert.header') });
  const goBack = useGoBackOrHome();
  const { isLoggedIn } = useAuth();
  const wallet = useQueryWallet({ currencyGroup });

  const tickers = useQueryMarketTickers({ currencyGroup });
  // Just the first ticker counts. While the query has no data, there is no latest price either.
  const latest = readDecimalText(tickers.data?.[0]?.latestPrice);
  // A price of zero counts as unknown. The reach divides by the price, and a decimal object is
  // truthy even at zero, so the `price &&` checks below would let it through.
  const price = latest?.gt(0) ? latest : undefined;

  const [frequency, setFrequency] = useState<NewPriceAlert['frequency']>('once');
  // Undefined means that no price has come and nobody has typed. The assignment during render
  // stops itself, because `amount` is then set; a later price changes direction and reach but
  // leaves the customer's entry alone.
  const [amount, setAmount] = useState<string>();
  // The first price stands in the field, unless somebody was faster.
  if (amount === undefined && price) setAmount(toPriceEntry(price));
  const target = readTypedAmount(amount);
  // Undefined until the price is known, which hides the sentence and makes `create` return early.
  // A target equal to the price counts as "greater_than".
  const type = price && typeOf(target, price);
  // Has three states: undefined without a price, false out of reach, true within it. Only false
  // shows the limitation text, so no error flashes up while the price loads; only true enables the
  // button. At a price of 1,000,000 the target may run from 10,000 to 100,000,000.
  const isPossible = price && isWithinReach(target, price);

  // `isSuccess` stays true after the answer, so the button remains disabled while the screen
  // closes.
  const { mutate, isPending, isSuccess } = useMutateCreatePriceAlert();
  useLoadingPopup(isPending);
  // Nobody is sent away by the alert that they have just made.
  useLeaveAtLimit(currencyGroup, !isPending && !isSuccess);
  // A ref changes at once, while `isPending` reaches the button only with the next render. A
  // second tap in between would otherwise create the same alert twice.
  const isSent = useRef(false);
  const create = () => {
    // Guests can fill in the form, and are sent to register only when they press the button.
    if (!isLoggedIn) return void navigationService.navigate('RegisterScreen');
    // The reach isn't tested here; the disabled state of the button keeps impossible targets out.
    if (!type || isSent.current) return;
    isSent.current = true;
    // `toFixed` without digits writes the number plainly, without grouping or exponent: the entry
    // "120 000 000" goes out as "120000000". The coin goes out in lower case, as the request
    // expects.
    mutate(
      { amountIdr: target.toFixed(), currency: currencyGroup.toLowerCase(), frequency, type },
      {
        onSuccess: goBack,
        // Opens the way for another try. After a success the lock stays, since the screen is on
        // its way out.
        onError: () => {
          isSent.current = false;
        },
      },
    );
  };

  return (
    <ScreenContainer safeAreaTop={false} testID="create_price_alert_screen">
      <KeyboardAvoidingView flex={1}>
        <StyledScrollView
          flex={1}
          contentContainerStyle={{ gap: 24, paddingBottom: 16 }}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
        >
          <TouchableHighlight
            flexDirection="row"
            alignItems="center"
            gap="s"
            minHeight={64}
            px="m"
            py="s"
            borderRadius="none"
            borderBottomWidth={1}
            borderColor="outline"
            testID="select_token_button"
            onPress={() => void navigationService.replace('PriceAlertTokenSelectionScreen')}
          >
            <WalletLogo wallet={wallet} width={32} height={32} />
            <Box flex={1}>
              <Text fontFamily="Inter-SemiBold">{wallet?.name ?? currencyGroup}</Text>
              <Box flexDirection="row" flexWrap="wrap" columnGap="xxxs">
                <Text variant="label12" color="inkTertiary">
                  {t('setalert.currentprice')}
                </Text>
                <Figure of={{ ...tickers, data: price }} variant="label12" color="inkTertiary">
                  {(known) => `Rp ${known.toFormat()}`}
                </Figure>
              </Box>
            </Box>
            <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
          </TouchableHighlight>
          <FrequencyField value={frequency} onChange={setFrequency} />
          <Box px="m" gap="s" alignItems="center">
            <Box minHeight={20}>
              {type && (
                <MarkedText
                  i18nKey="setalert.label"
                  values={{
                    tokenName: currencyGroup,
                    parameter: t(type === 'greater_than' ? 'setalert.parameter.more' : 'setalert.parameter.less'),
                  }}
                  marks={['plain', { color: type === 'greater_than' ? 'alertSuccess' : 'alertDanger' }]}
                  textAlign="center"
                  testID="price_alert_sentence"
                />
              )}
            </Box>
            <AmountTextInput
              autoFocus
              currencySymbol="Rp"
              accessibilityLabel={t('setalert.amount.label')}
              testID="price_alert_amount_textinput"
              keyboardType="decimal-pad"
              returnKeyType="done"
              value={amount === undefined ? '' : toShown(amount)}
              onChange={(typed) => setAmount(typePrice(amount ?? '0', typed))}
            />
            <Box minHeight={22}>
              {isPossible === false ? (
                <Text color="inkDanger" textAlign="center" role="alert">
                  {t('setalert.limitation')}
                </Text>
              ) : (
                price && <DiffPriceText currentPrice={target} diffPrice={price} />
              )}
            </Box>
          </Box>
        </StyledScrollView>
        <KeyboardOpenView>
          <IndicatorSelectScrollView
            disabled={!price}
            onSelect={(percent) => setAmount(toPriceEntry(targetAt(percent, bn(price!))))}
          />
        </KeyboardOpenView>
        <Button
          mx="m"
          my="xs"
          disabled={!isPossible || isPending || isSuccess}
          onPress={create}
          testID="create_price_alert_cta"
        >
          {t('setalert.button')}
        </Button>
      </KeyboardAvoidingView>
    </ScreenContainer>
  );
}
