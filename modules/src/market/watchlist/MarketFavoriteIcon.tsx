import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Rating, RatingFilled } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { tellFailure } from 'packages/network';
import { IconButton, useTheme } from 'packages/tessel-ui';
import { useMutatePutFavoriteMarkets, useQueryFavoriteMarkets, useTellWatched } from './queries';

/** The star at the top of a coin's page: whether the customer follows the coin. */
export function MarketFavoriteIcon({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  const { data, editable, isError, refetch } = useQueryFavoriteMarkets();
  const { mutate } = useMutatePutFavoriteMarkets();
  const tellWatched = useTellWatched();
  const isFavorite = data?.includes(currencyGroup) ?? false;

  const press = async () => {
    if (!isLoggedIn) return navigationService.navigate('LoginScreen');
    if (!editable) {
      const { error } = await refetch();
      return error && tellFailure(error, t('error.refresh_failed'));
    }
    const others = editable.filter((code) => code !== currencyGroup);
    mutate(isFavorite ? others : [...others, currencyGroup]);
    tellWatched(!isFavorite, currencyGroup);
  };
  return (
    <IconButton
      onPress={() => void press()}
      // Each write replaces the whole list: nothing changes before it is there.
      disabled={isLoggedIn && !editable && !isError}
      accessibilityLabel={t('market.star.label', { tokenType: currencyGroup })}
      accessibilityState={{ selected: isFavorite }}
    >
      {isFavorite ? (
        <RatingFilled color={colors.warningPrimary} testID="starFilledIcon" />
      ) : (
        <Rating color={colors.inkPrimary} testID="starIcon" />
      )}
    </IconButton>
  );
}
