import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import type { ApiError } from 'packages/network';
import type { ComponentProps } from 'react';

type Props = { error: unknown; retry: () => unknown; style: ComponentProps<typeof ErrorCard>['style'] };

/** In place of the market's calendar, with the exchange's own words where it has some. */
export function EventsFailed({ error, retry, style }: Props) {
  const { language } = useTranslation().i18n;
  const reason = (error as ApiError | null)?.response?.data?.error?.message?.[language];
  return <ErrorCard title={reason} ctaAction={retry} style={style} />;
}
