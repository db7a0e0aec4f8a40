const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];
const SINES = Array.from({ length: 64 }, (_, index) => Math.floor(Math.abs(Math.sin(index + 1)) * 2 ** 32));

const rotate = (value: number, by: number) => (value << by) | (value >>> (32 - by));

/** How the three words of a round are mixed, and which word of the block comes next. */
const ROUNDS: [mix: (b: number, c: number, d: number) => number, next: (index: number) => number][] = [
  [(b, c, d) => (b & c) | (~b & d), (index) => index],
  [(b, c, d) => (d & b) | (~d & c), (index) => (5 * index + 1) % 16],
  [(b, c, d) => b ^ c ^ d, (index) => (3 * index + 5) % 16],
  [(b, c, d) => c ^ (b | ~d), (index) => (7 * index) % 16],
];

/** The text's bytes, a one, zeros, and the length in bits: whole blocks of sixteen words. */
function toWords(text: string): number[] {
  const bytes = unescape(encodeURIComponent(text));
  const words = new Array<number>((((bytes.length + 8) >> 6) + 1) * 16).fill(0);
  for (let at = 0; at < bytes.length; at++) words[at >> 2] |= bytes.charCodeAt(at) << ((at % 4) * 8);
  words[bytes.length >> 2] |= 0x80 << ((bytes.length % 4) * 8);
  words[words.length - 2] = bytes.length * 8;
  return words;
}

const toHex = (word: number) =>
  [0, 8, 16, 24].map((shift) => ((word >>> shift) & 255).toString(16).padStart(2, '0')).join('');

/** The digest by which the marketplace knows its apps. It protects nothing else: it has long been too weak for that. */
export function md5(text: string): string {
  const words = toWords(text);
  let sum = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d] = sum;
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const [mix, next] = ROUNDS[round];
      const turned = rotate(
        (a + mix(b, c, d) + SINES[step] + words[block + next(step)]) | 0,
        SHIFTS[round][step % 4],
      );
      [a, d, c, b] = [d, c, b, (b + turned) | 0];
    }
    sum = [a, b, c, d].map((value, index) => (value + sum[index]) | 0);
  }
  return sum.map(toHex).join('');
}
