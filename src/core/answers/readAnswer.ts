import { isYesReader, takeLeftOut, type Reader } from '@/core/answers/readers';
import { isYes, type ApiAnswer } from '@/core/request/envelope';
import { reportError } from '@/core/request/reportError';

/** How the result of an answer is read, and what it must hold. */
export interface Reading {
  read?: Reader<unknown>;
  isWhole?: (result: unknown) => boolean;
}

/** Each kind of request is reported once in a run: the same answer comes all day. */
const reported = new Set<string>();

function report(type: string, faults: string[]) {
  if (faults.length === 0 || reported.has(type)) return;
  reported.add(type);
  void reportError({ error: 'unreadable answer', request: type, faults: [...new Set(faults)].slice(0, 10) });
}

/** What comes without having been asked for: nothing when it can't be read. */
export function readNews<T>(type: string, raw: unknown, read: Reader<T>): T | undefined {
  takeLeftOut();
  const news = read(raw);
  const faults = takeLeftOut();
  report(type, news === undefined ? ['the whole', ...faults] : faults);
  return news;
}

const isNone = (result: unknown) => result == null || result === '' || result === false;

/** A yes may say no more than that, or bring an empty record. */
const isPlainYes = (result: unknown) =>
  result === true || (typeof result === 'object' && Object.keys(result!).length === 0);

/**
 * The answer with its result as the app's types say. One that can't be read, or lacks what was asked for, has failed: it
 * becomes neither a yes nor a refusal. The answer to something that was sent needs no result.
 */
export function readAnswer(type: string, value: unknown, { read, isWhole }: Reading): unknown {
  const answer = value as ApiAnswer | undefined;
  if ((!read && !isWhole) || !isYes(answer?.data?.status)) return value;
  const { data } = answer!;
  const isAbsent = isNone(data.result) || (isYesReader(read) && isPlainYes(data.result));
  const result = isAbsent ? undefined : read ? readNews(type, data.result, read) : data.result;
  const isUnreadable = !isAbsent && result === undefined && !isYesReader(read);
  const isRead = !isUnreadable && (!isWhole || (!isAbsent && isWhole(result)));
  return { ...answer, data: { ...data, ...(isRead ? { result } : { status: 0 }) } };
}
