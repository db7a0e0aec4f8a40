/** A rating in its shortest form; nothing where there is none yet. */
export const showRating = (rating: number | null | undefined): string =>
  rating == null ? '' : String(rating);
