import { Text } from 'packages/tessel-ui';

/** "BTCUSDT-PERP", with the kind of contract in a quieter ink. */
export function MarketName({ symbol }: { symbol: string }) {
  const [base, ...contract] = symbol.split('-');
  return (
    <>
      {base}
      {contract.length > 0 && <Text color="inkTertiary">{`-${contract.join('-')}`}</Text>}
    </>
  );
}
