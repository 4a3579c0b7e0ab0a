import { useMutation } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { type SilentFetchConfig, useFetch } from 'packages/network';
import { BrazeAnalytics } from 'packages/tracking';

const updateLanguage = (preference_language: string): SilentFetchConfig => ({
  method: 'PUT',
  url: '/v1/users/update',
  data: { payload: { preference_language } },
  silent: true,
});

/** Tells the exchange in which language to write to the customer; a guest's language stays on the device. */
export function useMutateChangeLanguagePreference() {
  const { isLoggedIn } = useAuth();
  const request = useFetch(updateLanguage);
  return useMutation({
    mutationFn: async ({ language }: { language: string }) => {
      if (!isLoggedIn) return;
      const answer = await request(language);
      if (answer !== true) BrazeAnalytics.setBrazeLanguage(language);
    },
  });
}
