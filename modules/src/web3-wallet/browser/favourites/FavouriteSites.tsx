/*
 * Lays unsaved edits over the saved favourites and shows the outcome in the grid. The hook's list
 * is never altered while editing: each removal, addition or new order goes into edits, and
 * withEdits works out what to show from both. Saving hands the same edits to change, which applies
 * them to the latest list rather than to the one on screen. Opening a favourite waits for the site
 * check first.
 */
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { Vibration } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';
import { showNotSafe, useCheckSite } from '../sites/siteCheck';
import { AddFavouriteSite } from './AddFavouriteSite';
import { type Edits, noEdits, withEdits } from './edits';
import { FavouriteGrid } from './FavouriteGrid';
import { GridShapes } from './GridShapes';
import { type FavouriteSite, newSite, useFavouriteSites } from './useFavouriteSites';

const BUZZ_MS = 100;

type Props = {
  onItemPress: (address: string) => void;
  /** The page around the grid. */
  // biome-ignore lint/suspicious/noExplicitAny: any component that scrolls
  scrollableRef: AnimatedRef<any>;
};

/** The customer's favourites: to open, and after a long press to put in order. Only "done" saves what they change. */
export function FavouriteSites({ onItemPress, scrollableRef }: Props) {
  const { t } = useTranslation();
  const { sites, change, canChange, canAdd, tellWhyNot } = useFavouriteSites();
  // Undefined means that nobody is editing. The noEdits object itself means that editing has begun
  // and nothing has changed yet.
  const [edits, setEdits] = useState<Edits>();
  const { check, checking } = useCheckSite();
  // With a, b, c saved, b removed, d added and the order c, a, this gives c, a, d: d has no place
  // in the order and so comes last.
  const shown = sites.data && withEdits(sites.data, edits ?? noEdits);
  // Builds on the state at the time of the update, so a change from an open sheet does not undo
  // those made before it.
  const edit = (changes: (before: Edits) => Partial<Edits>) =>
    setEdits((before = noEdits) => ({ ...before, ...changes(before) }));

  const open = async ({ link }: FavouriteSite) => {
    // There are three answers: true opens the site, false warns and leaves the choice to the
    // customer, and undefined does nothing.
    const isSafe = await check(link);
    if (isSafe) onItemPress(link);
    else if (isSafe === false) void showNotSafe(link, () => onItemPress(link));
  };
  const beginToEdit = () => {
    if (!canChange) return void tellWhyNot();
    Vibration.vibrate(BUZZ_MS);
    setEdits(noEdits);
  };
  const save = (next: Edits) => {
    setEdits(undefined);
    // Compared by identity: "done" without a single change ends the editing and sends nothing.
    if (next !== noEdits) change((latest) => withEdits(latest, next));
  };
  const remove = ({ id }: FavouriteSite) => {
    // An added site that was never saved can be removed the same way, as withEdits filters saved
    // and added ones alike.
    const next = { ...noEdits, ...edits, removed: [...(edits?.removed ?? []), id] };
    // Nothing is left to put in order.
    if (withEdits(sites.data ?? [], next).length === 0) save(next);
    else setEdits(next);
  };
  const add = () => {
    // Counts what is shown, not what is saved: with a limit of 20 and 20 saved, removing one makes
    // room at once.
    if (!canAdd(shown?.length)) return void tellWhyNot();
    setEdits((before) => before ?? noEdits);
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <AddFavouriteSite
          onSave={(address) => {
            edit(({ added }) => ({ added: [...added, newSite(address)] }));
            close();
          }}
        />
      ),
    });
  };

  return (
    <>
      <Section
        of={{ ...sites, data: shown }}
        loading={<GridShapes />}
        empty={
          <EmptyState
            title={t('web3.browser.no_favorites.title')}
            button={t('web3.browser.add_favorites.button_text')}
            onPress={add}
          />
        }
        isWide
      >
        {(sites) => (
          <FavouriteGrid
            sites={sites}
            isEditing={edits !== undefined}
            checking={checking}
            onOpen={(site) => void open(site)}
            onEdit={beginToEdit}
            onRemove={remove}
            onReorder={(order) => edit(() => ({ order }))}
            scrollableRef={scrollableRef}
          />
        )}
      </Section>
      {edits && shown !== undefined && shown.length > 0 && (
        <Box flexDirection="row" justifyContent="space-between" gap="s" px="m" pt="m">
          <Button variant="tertiary" onPress={add} opacity={canAdd(shown.length) ? 1 : 0.4}>
            {t('web3.browser.add_more_favorites.button_text')}
          </Button>
          <Button onPress={() => save(edits)} testID="btn-done">
            {t('web3.browser.done.cta')}
          </Button>
        </Box>
      )}
    </>
  );
}
