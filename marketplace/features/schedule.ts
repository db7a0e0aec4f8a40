import { fail, ok, type ApiRequest, type Feature } from '../api';
import { completeStep } from '../state/registration';
import { dayFromNow, scheduleOf } from '../state/schedule';
import { shops } from '../state/shops';

type Schedule = ReturnType<typeof scheduleOf>;
type Exclusion = Schedule['exclusions'][number];

/** Today's part of an exclusion that has begun stands for itself: it can't be changed any more. */
function listExclusions({ exclusions }: Schedule) {
  const today = dayFromNow(0);
  return exclusions
    .filter(({ date_to }) => date_to >= today)
    .sort((a, b) => a.date_from.localeCompare(b.date_from))
    .flatMap((exclusion) => {
      if (exclusion.date_from > today) return [exclusion];
      const ofToday = { ...exclusion, date_from: today, date_to: today, is_today: true };
      return exclusion.date_to > today ? [ofToday, { ...exclusion, date_from: dayFromNow(1) }] : [ofToday];
    });
}

const describeExclusions = (schedule: Schedule) =>
  ok({ today_date: dayFromNow(0), excludes: listExclusions(schedule) });

function saveExclusion({ user, body }: ApiRequest) {
  const schedule = scheduleOf(user.shopId);
  const { exclusions } = schedule;
  const saved = body as unknown as Exclusion;
  const others = exclusions.filter(({ id }) => id !== saved.id);
  if (saved.date_from <= dayFromNow(0)) return fail('An exception can begin tomorrow at the earliest');
  if (others.some(({ date_from, date_to }) => saved.date_from <= date_to && saved.date_to >= date_from)) {
    return fail('Another exception holds on these days');
  }
  const id = saved.id ?? Math.max(0, ...exclusions.map((exclusion) => exclusion.id)) + 1;
  schedule.exclusions = [...others, { ...saved, id }];
  return describeExclusions(schedule);
}

export const schedule: Feature = (api) => {
  api.get('second', 'shop/getScheduleWeek/', ({ user }) => {
    const { week, isChanged } = scheduleOf(user.shopId);
    return ok({ schedule: week, isAppliedTomorrow: isChanged, isAppliedMidnight: true });
  });
  api.post('second', 'shop/setScheduleWeek/', ({ user, list }) => {
    const found = scheduleOf(user.shopId);
    found.week = list('schedule') as Schedule['week'];
    found.isChanged = true;
    completeStep(shops[user.shopId], 'scheduleWeek');
    return ok({ schedule: found.week });
  });

  api.get('second', 'shop/getScheduleExclude/', ({ user }) => describeExclusions(scheduleOf(user.shopId)));
  api.post('second', 'shop/createScheduleExclude/', saveExclusion);
  api.post('second', 'shop/updateScheduleExclude/', saveExclusion);
  api.post('second', 'shop/deleteScheduleExclude/', ({ user, number }) => {
    const found = scheduleOf(user.shopId);
    const removed = found.exclusions.find(({ id }) => id === number('id'));
    if (!removed) return fail('There is no such exception any more');
    // What has begun holds until tonight.
    if (removed.date_from <= dayFromNow(0)) removed.date_to = dayFromNow(0);
    else found.exclusions = found.exclusions.filter((exclusion) => exclusion !== removed);
    return ok();
  });
};
