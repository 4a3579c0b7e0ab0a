import { useAuth } from 'packages/auth';
import i18n, { useTranslation } from 'packages/i18n';
import { Rating, RatingFilled } from 'packages/icons';
import { tellFailure } from 'packages/network';
import { IconButton, SnackbarService, useTheme } from 'packages/tessel-ui';
import type { IconButtonProps } from 'packages/tessel-ui/touchables/IconButton';
import { memo, useCallback, useMemo } from 'react';
import type { SavedList } from './savedList';

/** Tells at once what the customer has done with a coin or a market. */
const tellWatched = (isAdded: boolean, tokenType: string) =>
  SnackbarService.show({ description: i18n.t(`snackbar.watchlist_${isAdded ? 'add' : 'remove'}`, { tokenType }) });

/** A watchlist is never empty; says so to whoever takes the last entry off. */
export function canBeWatchlist(list: string[]): boolean {
  if (!list.length) SnackbarService.show({ type: 'danger', description: i18n.t('edit_watchlist.empty.warning') });
  return list.length > 0;
}

type Options = {
  save: (codes: string[]) => void;
  /** What a guest gets for a press. */
  askToLogIn: () => void;
  canBe?: (codes: string[]) => boolean;
  tell?: typeof tellWatched;
};

/** All that the stars of a page share: it reads the list once, however many rows have one. */
export function useStars(
  { data, editable, isError, refetch }: SavedList,
  { save, askToLogIn, canBe, tell = tellWatched }: Options,
) {
  const { isLoggedIn } = useAuth();
  const press = useCallback(
    async (code: string) => {
      if (!isLoggedIn) return askToLogIn();
      if (!editable) {
        const { error } = await refetch();
        return error && tellFailure(error, i18n.t('error.refresh_failed'));
      }
      const others = editable.filter((watched) => watched !== code);
      const isAdded = others.length === editable.length;
      const next = isAdded ? [...editable, code] : others;
      if (canBe && !canBe(next)) return;
      save(next);
      tell(isAdded, code);
    },
    [isLoggedIn, editable, refetch, save, askToLogIn, canBe, tell],
  );
  return {
    watched: useMemo(() => new Set(data), [data]),
    // Each write replaces the whole list: nothing changes before it is there.
    isWaiting: isLoggedIn && !editable && !isError,
    press,
  };
}

export type Stars = ReturnType<typeof useStars>;

type Props = Pick<IconButtonProps, 'variant' | 'testID'> & {
  code: string;
  isWatched: boolean;
  isWaiting: boolean;
  onPress: (code: string) => void;
};

/** Whether the customer follows a coin or a market. */
export const WatchlistStar = memo(function WatchlistStar({ code, isWatched, isWaiting, onPress, ...props }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const size = props.variant === 'icon-20' ? 20 : 24;
  const Icon = isWatched ? RatingFilled : Rating;
  return (
    <IconButton
      {...props}
      onPress={() => onPress(code)}
      disabled={isWaiting}
      accessibilityLabel={t('market.star.label', { tokenType: code })}
      accessibilityState={{ selected: isWatched }}
    >
      <Icon
        width={size}
        height={size}
        color={colors[isWatched ? 'warningPrimary' : 'inkPrimary']}
        testID={isWatched ? 'starFilledIcon' : 'starIcon'}
      />
    </IconButton>
  );
});
