const capitalise = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** "5 March (today)" as its date and its mark, "Today". */
export function splitDay(day: string) {
  const [date, mark = ''] = day.split('(');
  return { date: date.trim(), mark: capitalise(mark.replace(')', '').trim()) };
}
