const size = 5;

/** The rows of one page, with the words below them: "6 - 10 of 12". A page that is no longer there is the last one. */
export function pageOf<Row>(all: Row[], chosen: number) {
  const page = Math.max(0, Math.min(chosen, Math.ceil(all.length / size) - 1));
  const from = page * size;
  const rows = all.slice(from, from + size);
  return {
    page,
    rows,
    label: `${from + 1} - ${from + rows.length} of ${all.length}`,
    hasNext: from + size < all.length,
  };
}
