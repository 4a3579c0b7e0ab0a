/*
 * Lets the customer change the slippage in a sheet and gives the choice back as a promise. The
 * sheet keeps a draft of its own: the entry is read as decimal text, and that text decides the
 * warning, the selected pill and whether saving is possible. Nothing is stored here, so the caller
 * has to apply the answer.
 */
import { AmountCounter } from 'modules/shared/amount/AmountCounter';
import { toEntry, toShown } from 'modules/shared/amount/entryForm';
import { CollapsibleCard } from 'modules/shared/cards/CollapsibleCard';
import { SegmentedControl } from 'modules/shared/controls/SegmentedControl';
import { ChainType } from 'modules/web3-wallet/core/public';
import { openWebViewScreen } from 'packages/components';
import { K_LINK_WEB3_SWAP_SLIPPAGE_FAQ_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { app } from 'packages/network/call/app';
import { BottomSheetService, Box, Button, MarkedText, Pills, Text } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import {
  K_TRACKING_DOVRA_WEB3_SWAP_CLICK_ADD_SLIPPAGE,
  K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SLIPPAGE_EDITOR,
  K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SUBSTRACT_SLIPPAGE,
} from '../events';
import { isUsableSlippage, readSlippage, type Slippage } from './useSlippage';

/**
 * "present" is the setting the sheet starts from, "auto" the percentage that is shown and saved in
 * automatic mode.
 */
type Question = { chainType: string; present: Slippage; auto: string };

/**
 * Written just as toFixed writes them, with a point and no zeros at the end, because the pills
 * compare texts. Half a percent typed with a further zero still reads as '0.5' and selects its
 * pill; a shortcut written '0.50' would never be selected.
 */
const SHORTCUTS = ['0.3', '0.5', '1', '3'];
/**
 * The most decimals that the counter takes, one finer than its step of 0.1.
 */
const PLACES = 2;

/** "0,5%" */
export const slippageText = (slippage: string): string => `${toShown(slippage)}%`;

/** Asks for another slippage; undefined when the sheet was closed without one. */
export function editSlippage(question: Question): Promise<Slippage | undefined> {
  // Logged before the sheet opens, so it counts even where nothing is saved.
  app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SLIPPAGE_EDITOR);
  return BottomSheetService.ask<Slippage>({
    renderContent: ({ close, answer }) => <SlippageSheet {...question} close={close} onSave={answer} />,
  });
}

/**
 * The first key is the kind of chain, with everything but Solana under evm; the second is what
 * readSlippage gives. Another warning there needs a text in both groups.
 */
const warnings = {
  evm: {
    narrow: 'web3.swap.slippage_tolerance.bottomsheet.warning_low',
    wide: 'web3.swap.slippage_tolerance.bottomsheet.warning_high',
  },
  solana: {
    narrow: 'web3.swap.autoslippage.disclaimer_low.label',
    wide: 'web3.swap.autoslippage.disclaimer_high.label',
  },
};

type Props = Question & { onSave: (slippage: Slippage) => void; close: () => void };

/**
 * Saving in automatic mode hands back "auto" and drops whatever was typed. Switching between the
 * modes keeps the entry, as it lives here and not in the counter.
 */
function SlippageSheet({ chainType, present, auto, onSave, close }: Props) {
  const { t } = useTranslation();
  const { logEvent } = app().tracking;
  const isSolana = chainType === ChainType.solana;
  // Only Solana offers the automatic mode. Elsewhere this starts as true and the control that
  // could change it isn't drawn, so the answer there is always manual.
  const [isManual, setIsManual] = useState(!isSolana || present.isManualSlippage);
  // Read once when the sheet opens; a later change of "present" doesn't overwrite what is being
  // typed.
  const [entry, setEntry] = useState(() => toEntry(present.slippage));
  // The entry is what the field shows, this is what gets compared and saved.
  const typed = readTypedAmount(entry).toFixed();
  // A warning only colours and replaces the text below the pills. Saving is barred by
  // isUsableSlippage alone, so a narrow or wide slippage can still be saved as long as that
  // accepts it.
  const warning = readSlippage(typed);
  const title = t('web3.swap.slippage_tolerance.bottomsheet.title');
  return (
    <Box px="m" pb="m" gap="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Explanation close={close} />
      {isSolana && (
        <SegmentedControl
          options={[
            { id: 'auto', label: t('web3.swap.autoslippage.title') },
            { id: 'manual', label: t('web3.swap.manualslippage.tab') },
          ]}
          selectedIndex={Number(isManual)}
          onChange={(index) => setIsManual(index === 1)}
        />
      )}
      {isManual ? (
        <>
          <AmountCounter
            label={title}
            unit="%"
            value={entry}
            onChange={setEntry}
            step={0.1}
            decimals={PLACES}
            onStep={(direction) =>
              logEvent(
                direction > 0
                  ? K_TRACKING_DOVRA_WEB3_SWAP_CLICK_ADD_SLIPPAGE
                  : K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SUBSTRACT_SLIPPAGE,
              )
            }
            testIDs={{
              field: 'input-slippage',
              less: 'btn-decrease-slippage',
              more: 'btn-increase-slippage',
            }}
          />
          <Box flexDirection="row" gap="xs">
            {SHORTCUTS.map((value) => (
              <Box key={value} flex={1}>
                <Pills selected={typed === value} onPress={() => setEntry(toEntry(value))}>
                  {slippageText(value)}
                </Pills>
              </Box>
            ))}
          </Box>
          <Text
            variant="label12"
            textAlign="center"
            color={warning ? 'inkWarning' : 'inkTertiary'}
            role={warning && 'alert'}
          >
            {t(warning ? warnings[isSolana ? 'solana' : 'evm'][warning] : 'web3.swap.manualslippage.desc')}
          </Text>
        </>
      ) : (
        <MarkedText
          i18nKey="web3.swap.autoslippage.desc"
          values={{ slippage: slippageText(auto) }}
          marks={['plain', 'strong']}
          variant="label14"
          color="inkSecondary"
          textAlign="center"
        />
      )}
      <Button
        disabled={isManual && !isUsableSlippage(typed)}
        onPress={() => onSave({ slippage: isManual ? typed : auto, isManualSlippage: isManual })}
        testID="btn-save"
      >
        {t('web3.swap.slippage_tolerance.bottomsheet.cta')}
      </Button>
    </Box>
  );
}

function Explanation({ close }: { close: () => void }) {
  const { t, i18n } = useTranslation();
  // Closing comes first, so that the sheet doesn't stay open over the web page. It ends the
  // question without an answer: a draft that wasn't saved is lost.
  const learnMore = () => {
    close();
    void openWebViewScreen(K_LINK_WEB3_SWAP_SLIPPAGE_FAQ_BY_LANG[i18n.language]);
  };
  return (
    <Box px="m" py="xxs" borderRadius="s" bg="canvasSecondary">
      <CollapsibleCard
        title={t('web3.swap.slippage_description.title')}
        collapse
        testID="btn-expand-collapse"
        renderContent={() => (
          <Box gap="xs" pb="s">
            <Text variant="label14" color="inkSecondary">
              {t('web3.swap.slippage_description.desc')}
            </Text>
            <Text variant="label14" color="productPrimary" onPress={learnMore} testID="btn-learn-more">
              {t('web3.swap.bottom_sheet.learn_more.cta2')}
            </Text>
          </Box>
        )}
      />
    </Box>
  );
}
