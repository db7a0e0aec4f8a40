import { playDay, ROUNDS } from './day';

const LINES = 30;

/** The shortest beginning of the day that ends with the same fault, with the lines that tell of it. */
export async function explain(seed: number, kind: string): Promise<string> {
  for (let rounds = 1; rounds <= ROUNDS; rounds += 1) {
    const { faults, story } = await playDay(seed, rounds);
    const fault = faults.find((one) => one.kind === kind);
    if (!fault) continue;
    const lines = story.filter(
      (line) => line.includes(fault.clue) || / (offline|online|anew|tab|locks|calm)/.test(line),
    );
    return [`  ${fault.about}`, ...lines.slice(-LINES).map((line) => `    ${line.slice(0, 200)}`)].join('\n');
  }
  return `Day ${seed} doesn't repeat itself: something in it knows the real time or chance.`;
}
