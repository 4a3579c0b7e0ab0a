/*
 * Lets the customer choose how much of the token they sell swaps may take, in bottom sheets opened
 * from a text button. If nothing was chosen yet and the quote's permission covers the trade, the
 * first sheet shows what remains and offers to edit it; otherwise the editor opens at once. The
 * same Question goes to either sheet, and the result returns through onSave to the page's
 * setApprovalAmount. Amounts travel as decimal strings, with UNLIMITED as a special value in the
 * same place.
 */
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { toEntry, toShown } from 'modules/shared/amount/entryForm';
import { Switch } from 'modules/shared/controls/Switch';
import { K_W3W_SWAP_UNLIMITED_ALLOWANCE as UNLIMITED, type W3WToken } from 'modules/web3-wallet/core/public';
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import type { SwapConfirmation } from './useSwapConfirmation';

/**
 * Passed on whole from sheet to sheet, so the editor still knows the trade and where to save when
 * it is reached by way of the remaining allowance.
 */
type Question = {
  token: W3WToken;
  /** What is to be swapped: no permission for less helps. */
  traded: string;
  /**
   * Gets a plain decimal string or UNLIMITED.
   */
  onSave: (allowance: string) => void;
};

/** How much of a token swaps may take without asking again. */
export function AllowanceButton({ page }: { page: SwapConfirmation }) {
  const { t } = useTranslation();
  const { asked, quote } = page;
  const { inToken: token, amount: traded, approvalAmount } = asked;
  const quotes = quote.shown?.quotes;
  const edit = () => {
    // Only quotes of type evm are read for a permission; with any other, or none, the editor opens
    // directly.
    const permission = quotes?.type === 'evm' ? quotes.tokenPermission : undefined;
    const question = { token, traded, onSave: page.setApprovalAmount };
    // With 100 traded, a permission of 100 is enough and one of 99.5 is not. An infinite one is
    // enough whatever its amount says.
    const isEnough = permission && (permission.is_infinite || bn(permission.amount).gte(traded));
    // A choice already made on this page goes first: the remaining permission is then not shown,
    // and the editor opens with that choice.
    if (!approvalAmount && isEnough) {
      // Folds the infinite flag into the one string that both sheets compare with UNLIMITED.
      const remaining = permission.is_infinite ? UNLIMITED : permission.amount;
      return void BottomSheetService.show({
        renderContent: ({ close }) => <RemainingAllowance {...question} remaining={remaining} close={close} />,
      });
    }
    setAllowance(question, approvalAmount ?? traded);
  };
  return (
    <Text
      variant="label14"
      fontFamily="Inter-SemiBold"
      color={quotes ? 'productPrimary' : 'inkTertiary'}
      textAlign="center"
      py="xs"
      onPress={quotes && edit}
      accessibilityRole="button"
      testID="btn-advance-settings"
    >
      {t('web3.swap.confirmation.advanced_settings.label')}
    </Text>
  );
}

const setAllowance = (question: Question, start: string) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <SetAllowance {...question} start={start} close={close} />,
  });

function Explanation() {
  const { t } = useTranslation();
  return (
    <Box gap="xxs">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('web3.swap.confirmation.advanced_settings.label')}
      </Text>
      <Text fontFamily="Inter-SemiBold" mt="s">
        {t('web3.swap.confirmation.token_allowance.label')}
      </Text>
      <Text variant="label14" color="inkSecondary">
        {t('web3.swap.confirmation.token_allowance.desc')}
      </Text>
    </Box>
  );
}

const Logo = ({ token }: { token: W3WToken }) => (
  <W3WTokenLogo tokenImageUrl={token.image_url} networkImageUrl={token.blockchain.image_url} />
);

/**
 * Collects the props it does not use itself back into a Question, so that its edit link can open
 * the editor, starting at the remaining amount instead of the traded one. The button at the bottom
 * only closes the sheet and saves nothing.
 */
function RemainingAllowance({ remaining, close, ...question }: Question & { remaining: string; close: () => void }) {
  const { t } = useTranslation();
  const { token } = question;
  return (
    <Box px="m" pb="m" gap="s">
      <Explanation />
      <Text variant="label12" color="inkTertiary">
        {t('web3.transact.remaining_allowance.label')}
      </Text>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="s"
        p="s"
        borderWidth={1}
        borderColor="outline"
        borderRadius="s"
        testID="lbl-remaining-allowance"
      >
        <Logo token={token} />
        <Text variant="label14" fontFamily="Inter-SemiBold" flex={1}>
          {`${token.symbol} ${remaining === UNLIMITED ? t('web3.approval.bottom_sheet.unlimited.label') : toShown(remaining)}`}
        </Text>
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          accessibilityRole="button"
          onPress={() => setAllowance(question, remaining)}
          testID="btn-edit-allowance"
        >
          {t('web3.swap.advanced_settings.edit.cta')}
        </Text>
      </Box>
      <Button onPress={close} testID="btn-ok">
        {t('web3.swap.bottom_sheet.confirmation.cta1')}
      </Button>
    </Box>
  );
}

/**
 * Keeps the typed text and the unlimited switch as separate state and joins them only on saving. A
 * start of 250 opens with 250 in the field. A start of UNLIMITED opens with the switch on and the
 * traded amount waiting in the hidden field, so the special value never appears as a typed number.
 */
function SetAllowance({ token, traded, start, onSave, close }: Question & { start: string; close: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isUnlimited, setIsUnlimited] = useState(start === UNLIMITED);
  const [entry, setEntry] = useState(() => toEntry(start === UNLIMITED ? traded : start));
  const [isExplained, setIsExplained] = useState(false);
  // Read afresh from the text at each render, so the check below and the saved value rest on the
  // same number.
  const typed = readTypedAmount(entry);
  // Equal is allowed: with 50 traded, 50 passes, while 49.99 shows the error and disables saving.
  // Unlimited skips the check, because the typed amount is not used then.
  const isTooLittle = !isUnlimited && typed.lt(traded);
  // Also runs when the switch is turned off, so an amount typed earlier gives way to the traded
  // one.
  const takeTraded = () => {
    setIsUnlimited(false);
    setEntry(toEntry(traded));
  };
  // Swaps the content inside the same sheet. The component stays mounted, so the switch and the
  // typed amount are unchanged on return.
  if (isExplained) {
    return (
      <SheetMessage
        title={t('web3.transact.bottom_sheet.unlimited.title')}
        text={t('web3.swap.unlimited_token.bottomsheet.desc', { token: token.symbol })}
      >
        <Button onPress={() => setIsExplained(false)} testID="btn-ok-understand">
          {t('web3.reconnect.success.cta')}
        </Button>
      </SheetMessage>
    );
  }
  const caption = t('web3.swap.advanced_settings.set_allowance.label');
  return (
    <Box px="m" pb="m" gap="s">
      <Explanation />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" minHeight={32}>
        <Text variant="label12" color="inkTertiary">
          {caption}
        </Text>
        <Text
          variant="label12"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          accessibilityRole="button"
          onPress={takeTraded}
          testID="btn-set-as-trade-amount"
        >
          {t('web3.swap.advanced_settings.trade_amount.label')}
        </Text>
      </Box>
      {isUnlimited ? (
        <Box flexDirection="row" alignItems="center" gap="s" minHeight={52}>
          <Logo token={token} />
          <Text fontFamily="Inter-SemiBold">
            {`${token.symbol} ${t('web3.approval.bottom_sheet.unlimited.label')}`}
          </Text>
        </Box>
      ) : (
        <AmountInput
          currencySymbol={token.symbol}
          accessibilityLabel={caption}
          value={entry}
          decimals={token.decimal}
          onChange={setEntry}
          errorLabel={isTooLittle ? t('web3.swap.advanced_settings.trade_amount.error') : undefined}
          testID="input-alowance"
        />
      )}
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Switch
          value={isUnlimited}
          onChange={(next) => (next ? setIsUnlimited(true) : takeTraded())}
          accessibilityLabel={t('web3.transact.bottom_sheet.unlimited')}
          testID="toggle-unlimited-allowance"
        />
        <Text variant="label14" flexShrink={1}>
          {t('web3.transact.bottom_sheet.unlimited')}
        </Text>
        <IconButton
          variant="icon-20"
          onPress={() => setIsExplained(true)}
          accessibilityLabel={t('web3.transact.bottom_sheet.unlimited.title')}
          testID="icon-unlimited-allowance-help"
        >
          <HelpOutline width={16} height={16} color={colors.inkTertiary} />
        </IconButton>
      </Box>
      <Button
        disabled={isTooLittle}
        onPress={() => {
          // toFixed without an argument writes no exponent: 0.00000001 is saved in that form and
          // not as 1e-8.
          onSave(isUnlimited ? UNLIMITED : typed.toFixed());
          close();
        }}
        testID="btn-save"
      >
        {t('web3.swap.slippage_tolerance.bottomsheet.cta')}
      </Button>
    </Box>
  );
}
