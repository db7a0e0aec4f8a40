/** What becomes of a request: an answer, or a broken connection. */
export type Outcome = { http: number; body: unknown } | 'dropped';
