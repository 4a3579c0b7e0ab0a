/*
 * Lists the hourly pieces of interest that are still to be paid, followed by their total and the
 * payment times. One query supplies everything: its metadata becomes the rows, while the whole
 * answer goes to the foot. Head and rows share the Columns layout so that titles stand above their
 * values. The state given to useListOf is built around the rows, so an answer with no hours counts
 * as empty although the query itself has data.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Bullets } from 'modules/shared/rows/Bullets';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn } from 'packages/utils/bn';
import { writeDate } from 'packages/utils/writeDate';
import type { ReactNode } from 'react';
import type { EarnOngoingInterest } from '../api';
import { useQueryEarnOnProgressInterest } from '../balances';
import { K_MAX_DP_EARN } from '../decimals';

/**
 * Taking the row type from the answer's own array keeps HourRow in step with the API type.
 */
type Hour = EarnOngoingInterest['interest_metadata'][number];

/**
 * The payment notice names two times a day, the second reckoned as this many hours after the
 * first.
 */
const HALF_A_DAY = 12;
/** Without anything on its way the exchange names no time; this is that of every day, seven in the morning in Jakarta. */
const EVERY_DAY = '2024-01-01T00:00:00Z';
/**
 * The minutes are literal zeros, so 07:45 reads 07:00. The hour is that of the device's zone:
 * midnight UTC reads 07:00 at UTC+7, and with 12 hours added 19:00. The date itself is dropped,
 * which is why a fixed day can serve as the fallback.
 */
const hourOf = (date: string, later = 0) => dayjs(date).add(later, 'hour').format('HH:00');

/** How the interest that is not yet paid has come together, hour by hour. */
export default function EarnInterestDistributionScreen() {
  const { route, t } = useCommonProps<'EarnInterestDistributionScreen'>();
  const currencyGroup = (route.params?.currencyGroup ?? 'BTC').toUpperCase();
  const ongoing = useQueryEarnOnProgressInterest(currencyGroup);
  const hours = ongoing.data?.interest_metadata;
  // The query's state is kept and its data replaced by the hours, since the list needs an array
  // where the answer is an object.
  const list = useListOf(
    { ...ongoing, data: hours },
    {
      loading: <Shapes />,
      empty: (
        <EmptyState
          title={t('earn.flexi.ongoing_interest.empty.title')}
          text={t('earn.flexi.ongoing_interest.empty.desc')}
        />
      ),
    },
  );
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.flexi.ongoing_interest.entry') });
  // The header and footer come after the spread list properties and so win over properties of the
  // same name. The head needs at least one hour, whereas the foot appears with any answer, which
  // keeps the payment notice in view on an empty page.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={hours}
        keyExtractor={({ date }) => date}
        renderItem={({ item }) => <HourRow hour={item} />}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        {...list}
        ListHeaderComponent={hours?.length ? <Head currencyGroup={currencyGroup} /> : undefined}
        ListFooterComponent={ongoing.data && <Foot ongoing={ongoing.data} currencyGroup={currencyGroup} />}
      />
    </ScreenContainer>
  );
}

/**
 * Takes exactly four children in the order time, balance, rate, interest; a fifth would be dropped
 * without notice. The time has a fixed 44, and the rest is shared 4:2:5 after the gaps, so 220
 * points become 80, 40 and 100.
 */
const Columns = ({ children: [time, balance, rate, interest] }: { children: ReactNode[] }) => (
  <Box flexDirection="row" alignItems="center" gap="xs" minHeight={32}>
    <Box width={44}>{time}</Box>
    <Box flex={4}>{balance}</Box>
    <Box flex={2}>{rate}</Box>
    <Box flex={5} alignItems="flex-end">
      {interest}
    </Box>
  </Box>
);

function Head({ currencyGroup: currency }: { currencyGroup: string }) {
  const { t } = useCommonProps();
  // Called as a plain function and not as a component, so its result lands directly among the four
  // children of Columns.
  const title = (text: string) => (
    <Text variant="label12" color="inkTertiary">
      {text}
    </Text>
  );
  return (
    <Columns>
      {title(t('earn.flexi.ongoing_interest.time.label'))}
      {title(t('earn.flexi.ongoing_interest.balance.label', { currency }))}
      {title(t('earn.flexi.ongoing_interest.apy.label'))}
      {title(t('earn.flexi.ongoing_interest.interest.label', { currency }))}
    </Columns>
  );
}

/**
 * Principal and interest keep all their decimals, and Amount shrinks the text to fit one line. An
 * hour that earned nothing reads '+0' in the muted colour, because the plus sign does not depend
 * on the value while the success colour does.
 */
const HourRow = ({ hour: { date, principal, yield_percentage, interest_amount } }: { hour: Hour }) => (
  <Columns>
    <Text variant="label12">{hourOf(date)}</Text>
    <Amount text={bn(principal).toFormat()} />
    <Text variant="label12">{`${bn(yield_percentage).toFormat()}%`}</Text>
    <Amount
      text={`+${bn(interest_amount).toFormat()}`}
      color={bn(interest_amount).gt(0) ? 'inkSuccess' : 'inkTertiary'}
    />
  </Columns>
);

const Amount = ({ text, color }: { text: string; color?: ColorToken }) => (
  <Text variant="label12" color={color} numberOfLines={1} adjustsFontSizeToFit maxWidth="100%">
    {text}
  </Text>
);

/** What all hours come to, and when it is paid. */
function Foot({ ongoing, currencyGroup }: { ongoing: EarnOngoingInterest; currencyGroup: string }) {
  const { t } = useCommonProps();
  // The default covers a missing total, which then reads 0. due_date may be missing as well: the
  // notice falls back to EVERY_DAY, and the payment row is tied to there being hours.
  const { due_date, total_interest_amount = 0, interest_metadata } = ongoing;
  // The total is the figure the exchange sends, not a sum over the rows. As it is rounded and the
  // rows are not, adding up the rows by hand can differ in the last decimals.
  const total = bn(total_interest_amount).dp(K_MAX_DP_EARN).toFormat();
  return (
    <Box pb="xl">
      {interest_metadata.length > 0 && (
        <Box borderTopWidth={1} borderColor="outline" mt="xs" py="s" gap="xs">
          <Box flexDirection="row" justifyContent="space-between" gap="m">
            <Text>{t('earn.flexi.ongoing_interest.total_ongoing.label')}</Text>
            <Text
              flexShrink={1}
              fontFamily="Inter-SemiBold"
              color="inkSuccess"
              textAlign="right"
              numberOfLines={1}
              adjustsFontSizeToFit
              testID="lbl-ongoing-total"
            >
              {`+${currencyGroup} ${total}`}
            </Text>
          </Box>
          <Box flexDirection="row" justifyContent="space-between" gap="m">
            <Text>{t('earn.flexi.ongoing_interest.payment_time.label')}</Text>
            <Text textAlign="right">{writeDate(due_date, 'DD MMM YYYY, HH:mm')}</Text>
          </Box>
        </Box>
      )}
      <Box bg="canvasSecondary" borderRadius="s" px="m" py="s" mt="s">
        <Bullets
          of={[
            t('earn.history.disbursement_notice.label', {
              first_payment_time: hourOf(due_date ?? EVERY_DAY),
              second_payment_time: hourOf(due_date ?? EVERY_DAY, HALF_A_DAY),
            }),
            t('earn.history.disbursement_notice.label2'),
          ]}
        />
      </Box>
    </Box>
  );
}

/**
 * Twelve plain lines hold the place of the rows while the query loads; their number is fixed and
 * says nothing about how many hours will come.
 */
const Shapes = () => (
  <Placeholder>
    {Array.from({ length: 12 }, (_, line) => (
      <PlaceholderLine key={line} height={20} />
    ))}
  </Placeholder>
);
