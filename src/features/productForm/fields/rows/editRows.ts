/** A list with one row changed, and one without a row. */
export const withRow = <Row>(rows: readonly Row[], at: number, row: Row): Row[] =>
  rows.map((held, index) => (index === at ? row : held));

export const without = <Row>(rows: readonly Row[], at: number): Row[] =>
  rows.filter((_row, index) => index !== at);
