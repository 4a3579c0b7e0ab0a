/*
 * Lets a customer close the academy or FAQ section of the home, after a question in a popup, and
 * remembers it in the device's storage. The hook reads the flag through a query and offers a
 * function that opens the popup. Confirming writes 'true' and then invalidates that query, which
 * reads storage again and turns isClosed true. Each section has its own storage key, so closing
 * one leaves the other open.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { AppAsyncStorage } from 'packages/storage';
import type { ReactElement } from 'react';
import { HelpPicture, PassiveIncomePicture } from './pictures';
import { K_COMPONENT_TYPE_ACADEMY_SLIDER, K_COMPONENT_TYPE_FAQ_SLIDER } from './sectionTypes';

type Closable = typeof K_COMPONENT_TYPE_ACADEMY_SLIDER | typeof K_COMPONENT_TYPE_FAQ_SLIDER;

/** What closes a section belongs to the device, whoever uses it. */
const sections: Record<Closable, { storageKey: string; texts: (part: string) => string; picture: ReactElement }> = {
  [K_COMPONENT_TYPE_ACADEMY_SLIDER]: {
    storageKey: 'close_home_academy_slider',
    // For the part 'title' this gives 'home.close_academy_popup.title'.
    texts: (part) => `home.close_academy_popup.${part}`,
    picture: <PassiveIncomePicture />,
  },
  [K_COMPONENT_TYPE_FAQ_SLIDER]: {
    storageKey: 'close_home_faq_slider',
    texts: (part) => `home.close_faq_popup.${part}`,
    picture: <HelpPicture />,
  },
};

const keyOf = (storageKey: string) => [RetailQueryKeys.HOME_CLOSE_HOME_QUERY_KEY, storageKey];
/**
 * Storage needs no network, so neither reading nor writing waits for a connection.
 */
const local = { networkMode: 'always' } as const;

/**
 * A gcTime of 0 drops the answer once no component uses it, so the next mount reads storage
 * afresh.
 */
const useQueryClosedHomeSection = (storageKey: string) =>
  useQuery({
    ...local,
    queryKey: keyOf(storageKey),
    // Only the exact text 'true' means closed; a key that was never set means open.
    queryFn: async () => (await AppAsyncStorage.get(storageKey)) === 'true',
    placeholderData: false,
    staleTime: 0,
    gcTime: 0,
  });

function useMutateClosedHomeSection() {
  const client = useQueryClient();
  return useMutation({
    ...local,
    mutationFn: (storageKey: string) => AppAsyncStorage.set(storageKey, 'true'),
    onSuccess: (_, storageKey) => client.invalidateQueries({ queryKey: keyOf(storageKey) }),
  });
}

/** For sections of the home that a customer can put away for good. */
export function useClosableHomeSections(type: Closable) {
  const { t } = useTranslation();
  const { storageKey, texts, picture } = sections[type];
  // Until storage answers, and also when reading fails, the section counts as open.
  const { data: isClosed = false } = useQueryClosedHomeSection(storageKey);
  const { mutate: close } = useMutateClosedHomeSection();
  const showClosePopup = () =>
    void PopupService.show({
      image: picture,
      title: t(texts('title')),
      description: t(texts('message')),
      confirmText: t(texts('button.ok')),
      cancelText: t(texts('button.not_now')),
      onConfirm: () => close(storageKey),
    });
  return { isClosed, showClosePopup };
}
