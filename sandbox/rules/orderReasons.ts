/**
 * Holds the refusals that an order in Pro can meet, each under a short key with a sentence in
 * English and one in Indonesian. Reason demands both languages, and the keys stay literal, so a
 * forgotten translation or a misspelt key is found at type checking. Which check leads to which
 * key is decided elsewhere.
 */
export type Reason = { en: string; id: string };

/** Why an order in Pro is refused, on spot markets and in futures. */
export const reasons = {
  market: { en: "This market can't be traded right now.", id: 'Market ini belum bisa ditransaksikan.' },
  tick: { en: 'The price has too many decimals for this market.', id: 'Harga punya terlalu banyak desimal.' },
  size: { en: 'The order is too small or too large.', id: 'Order terlalu kecil atau terlalu besar.' },
  balance: { en: 'Your balance is too low.', id: 'Saldo kamu kurang.' },
  margin: { en: 'Your margin is too low for this order.', id: 'Margin kamu kurang untuk order ini.' },
  limit: { en: 'Your position would be too large.', id: 'Posisi kamu akan terlalu besar.' },
  crossing: { en: 'A post-only order would be filled at once.', id: 'Order post-only akan langsung terpenuhi.' },
  position: { en: 'There is no position to close.', id: 'Tidak ada posisi yang bisa ditutup.' },
  guard: { en: "We can't take this order right now.", id: 'Order ini belum bisa kami terima.' },
  twice: { en: 'This order was placed already.', id: 'Order ini sudah dibuat.' },
} satisfies Record<string, Reason>;
