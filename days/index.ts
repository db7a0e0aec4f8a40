import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

import { playDay, type Fault } from './day';
import { explain } from './explain';

/** What a process has found on one day. */
interface Evening {
  seed: number;
  faults: Fault[];
  presses: number;
}

const [range = '1-100', processes = availableParallelism()] = process.argv.slice(2);
const [first, last = first] = range.split('-').map(Number);

/** Each process plays every `processes`th day. */
async function playShare(share: number) {
  for (let seed = first + share; seed <= last; seed += Number(processes)) {
    const { faults, presses } = await playDay(seed);
    process.send!({ seed, faults, presses } satisfies Evening);
  }
  process.disconnect();
}

const playAll = () =>
  Promise.all(
    Array.from({ length: Math.min(Number(processes), last - first + 1) }, (_none, share) => {
      const evenings: Evening[] = [];
      const child = fork(__filename, [range, String(processes)], {
        env: { ...process.env, SHARE: String(share) },
      });
      child.on('message', (evening) => evenings.push(evening as Evening));
      return new Promise<Evening[]>((resolve) => child.on('exit', () => resolve(evenings)));
    }),
  );

async function main() {
  const begunAt = Date.now();
  const evenings = (await playAll()).flat().sort((one, other) => one.seed - other.seed);
  const presses = evenings.reduce((sum, evening) => sum + evening.presses, 0);
  const seconds = Math.round((Date.now() - begunAt) / 1000);
  console.log(`${evenings.length} days with ${presses} presses in ${seconds} s`);

  const seeds = new Map<string, Set<number>>();
  for (const { seed, faults } of evenings) {
    for (const { kind } of faults) seeds.set(kind, (seeds.get(kind) ?? new Set()).add(seed));
  }
  for (const [kind, days] of seeds) {
    console.log(`\n${kind} (on ${days.size} days: ${[...days].slice(0, 8).join(', ')})`);
    console.log(await explain([...days][0], kind));
  }
  // A process that broke has played fewer.
  process.exitCode = seeds.size > 0 || evenings.length <= last - first ? 1 : 0;
}

void (process.env.SHARE ? playShare(Number(process.env.SHARE)) : main());
