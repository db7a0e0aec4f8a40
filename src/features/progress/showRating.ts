/** A rating in its shortest form, "4.80" as 4.8; nothing where there is none yet. */
export const showRating = (rating: string | number | null | undefined): string =>
  Number(rating) && Number.isFinite(Number(rating)) ? String(Number(rating)) : '';
