import { Text } from 'packages/tessel-ui';

/** Some of the many apps that can pay by such a code. */
export const QrisSupportBanks = () => (
  <Text variant="label12" fontFamily="Inter-SemiBold" color="inkSecondary">
    BCA · Mandiri · BRI · GoPay · OVO · DANA
  </Text>
);
