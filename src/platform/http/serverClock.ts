/** What may as well be the way of an answer, or a clock that nobody would call wrong. */
const TOLERANCE = 60_000;

let ahead = 0;

/** The time by the servers' clock, in milliseconds. A phone's own may be hours off, and a shop's orders aren't. */
export const serverClock = {
  now: () => Date.now() + ahead,

  /** Each answer says when it was written: after it was asked for, and before now. */
  hear(headers: string | null, askedAt: number) {
    const writtenAt = Date.parse(/^date: *(.+)$/im.exec(headers ?? '')?.[1] ?? '');
    if (Number.isNaN(writtenAt)) return;
    const now = Date.now();
    const difference = writtenAt > now ? writtenAt - now : Math.min(0, writtenAt - askedAt);
    ahead = Math.abs(difference) > TOLERANCE ? difference : 0;
  },
};
