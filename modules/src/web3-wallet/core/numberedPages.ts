type Numbered = { pagination: { page: number; total_pages: number } };

/** For lists whose pages the exchange counts. Its count decides, and not what is left of a page here. */
export const nextPage = ({ pagination: { page, total_pages } }: Numbered) =>
  page < total_pages ? page + 1 : undefined;
