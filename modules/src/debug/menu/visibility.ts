import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useQuery } from 'packages/network/query/useQuery';

/** Kept in memory only, so that each start of the app shows the button again. */
const queryKey = ['show_debug_floating_button'];

export const useQueryDebugFloatingButtonVisibility = () => useQuery({ queryKey, queryFn: () => true });

export function useMutateDebugFloatingButtonVisibility() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async ({ isVisible }: { isVisible: boolean }) => isVisible,
    onSuccess: (isVisible) => void queryClient.setQueryData(queryKey, isVisible),
  });
}
