/*
 * Serves captions for a shared trade, grouped by profit or loss and by percentage.
 */
import type { FastifyInstance } from 'fastify';

/**
 * Losses use positive percentages too. A band without `max_percentage` has no upper end, and 10 is
 * named by both bands.
 */
const captions = {
  profit: [
    { min_percentage: 0, max_percentage: 10, text_en: 'Slowly but surely.', text_id: 'Pelan tapi pasti.' },
    { min_percentage: 10, text_en: 'Good timing!', text_id: 'Waktunya pas!' },
  ],
  loss: [
    { min_percentage: 0, max_percentage: 10, text_en: 'Staying calm.', text_id: 'Tetap tenang.' },
    { min_percentage: 10, text_en: 'The road is long.', text_id: 'Jalannya masih panjang.' },
  ],
};

/** What customers can say under the picture of a trade, by how it went. */
export function shareCopies(server: FastifyInstance) {
  server.get('/transaction-history-share-copies', async (request) => {
    const { outcome } = request.query as { outcome?: keyof typeof captions };
    // Without an outcome the answer is an empty list.
    return outcome ? captions[outcome] : [];
  });
}
