/*
 * Lists the alerts of one coin or of all coins, with placeholder shapes while they load and a text
 * when there are none. The query brings the data, `useListOf` turns its state into list props, and
 * each alert becomes a `PriceAlertItem`.
 */
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import type { PriceAlert } from './api';
import { PriceAlertItem } from './PriceAlertItem';
import { useQueryPriceAlerts } from './queries';

type Props = {
  /** Nothing for those of all coins. */
  currency?: string;
  ListHeaderComponent: ReactElement;
};

/**
 * This and `renderAlert` stand outside the component so that they stay the same functions from one
 * render to the next.
 */
const idOf = ({ id }: PriceAlert) => String(id);
const renderAlert = ({ item }: { item: PriceAlert }) => <PriceAlertItem alert={item} />;

export function PriceAlertList({ currency, ...props }: Props) {
  const { t } = useTranslation();
  // The filter is part of the query key, so one coin and all coins are cached apart.
  const alerts = useQueryPriceAlerts({ currency });
  const list = useListOf(alerts, {
    loading: <Shapes />,
    empty: (
      <EmptyState
        title={currency ? t('pricealert.empty.title', { token_name: currency }) : t('pricealert.empty.title.showall')}
        text={t('pricealert.empty.label')}
      />
    ),
  });
  // `data` and the two functions come last and win over equal names in the spread props.
  return <StyledFlatList {...list} {...props} data={alerts.data} keyExtractor={idOf} renderItem={renderAlert} />;
}

/**
 * Four grey rows that stand in for alerts during loading.
 */
const Shapes = () => (
  <Box px="m" pt="m" gap="m">
    {[1, 2, 3, 4].map((row) => (
      <Placeholder key={row}>
        <PlaceholderLine width={80} height={20} />
        <PlaceholderLine width={20} noMargin />
      </Placeholder>
    ))}
  </Box>
);
