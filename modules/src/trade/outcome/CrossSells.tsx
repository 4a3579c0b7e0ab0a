/*
 * Offers up to two next steps after a purchase: staking, for one particular coin, and earning, for
 * a coin that has an earn product. The earn offer waits for both the product and the balance, and
 * is left out during maintenance or when the balance has reached the product's limit. Each press
 * first resets the navigation to the coin's wallet and then opens the offered screen on top.
 */
import { useQueryEarnBalance, useQueryEarnToken } from 'modules/earn/public';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DVQOutline, Earn } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Button, Text } from 'packages/tessel-ui';
import type { ButtonProps } from 'packages/tessel-ui/button/Button';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';

// The names of these texts hold characters that nobody sees.
const texts = {
  staking: {
    title: 'buy.\u200bcross_\u200bsell.\u200bstaking.title',
    desc: 'buy.\u200bcross_\u200bsell.\u200bstaking.desc',
  },
  earn: { title: 'buy.\u200bcross_\u200bsell.\u200bearn.title', desc: 'buy.\u200bcross_\u200bsell.\u200bearn.desc' },
};

/** Lies beneath what is offered, so that every way back leads there, the browser's too, and none to the purchase. */
const leadToWallet = (currencyGroup: string) =>
  navigationService.resetWithHomeScreen('WalletDetailScreen', { currencyGroup });

/** What the customer can do next with the coins that they have just bought. */
export function CrossSells({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { data: product } = useQueryEarnToken(currencyGroup);
  const { data: balance } = useQueryEarnBalance(currencyGroup);
  const limit = readDecimalText(product?.max_allowed_balance);
  // An unknown balance means no offer yet, and a missing limit means there is room. With a limit
  // of 100, a balance of 99.5 still has room, while exactly 100 has none.
  const hasRoom = balance !== undefined && !(limit && readDecimalText(balance)?.gte(limit));
  return (
    <>
      {currencyGroup === CURRENCY_DVQ && (
        <Offer
          Icon={DVQOutline}
          title={t(texts.staking.title, { currency: CURRENCY_DVQ })}
          desc={t(texts.staking.desc, { currency: CURRENCY_DVQ })}
          onPress={async () => {
            // The reset has to be finished before the next screen is opened, or it could sweep
            // that screen away again.
            await leadToWallet(CURRENCY_DVQ);
            await navigationService.navigate('DovraStakingDetailScreen', { isCrossSell: true });
          }}
        />
      )}
      {product && !product.is_maintenance && hasRoom && (
        <Offer
          Icon={Earn}
          title={t(texts.earn.title, { currency: currencyGroup })}
          desc={t(texts.earn.desc, { value: formatNumber(product.percentage) })}
          onPress={async () => {
            // Same order as above: the wallet first, then the earn screen over it.
            await leadToWallet(currencyGroup);
            await navigationService.navigate('EarnWalletDetailScreenV2', { currencyGroup, isCrossSell: true });
          }}
        />
      )}
    </>
  );
}

type OfferProps = Pick<ButtonProps, 'Icon' | 'onPress'> & { title: string; desc: string };

/**
 * Whatever is not text, that is the icon and the press handler, goes on to the button.
 */
const Offer = ({ title, desc, ...button }: OfferProps) => (
  <>
    <Button variant="secondary" textColor="staticLight" borderColor="staticLight" mt="m" {...button}>
      {title}
    </Button>
    <Text variant="label12" color="staticLight" textAlign="center" mt="xxs">
      {desc}
    </Text>
  </>
);
