import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

/** What a bundler that was started with these settings answers; a process each, as builds are. */
async function ask(question: string, settings: Record<string, string>): Promise<string> {
  const env = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
  const program = `
    const { cacheVersion, transformer } = require('./metro.config.js');
    const build = (platform) =>
      transformer.getTransformOptions([], { dev: false, platform }).then(() => 'builds', ({ message }) => message);
    Promise.resolve(${question}).then((answer) => process.stdout.write(answer));`;
  const { stdout } = await promisify(execFile)(process.execPath, ['-e', program], {
    cwd: __dirname,
    env: { ...Object.fromEntries(env), ...settings } as NodeJS.ProcessEnv,
  });
  return stdout;
}

test('builds with different settings share no modules', async () => {
  const [first, same, other] = await Promise.all(
    ['a', 'a', 'b'].map((domain) => ask('cacheVersion', { EXPO_PUBLIC_DOMAIN: domain })),
  );
  expect(same).toBe(first);
  expect(other).not.toBe(first);
});

test.each([
  ['ios', { EXPO_PUBLIC_DOMAIN: 'shop.example' }, 'EXPO_PUBLIC_SIGNING_KEY_IOS'],
  ['ios', { EXPO_PUBLIC_SIGNING_KEY_ANDROID: 'key' }, 'EXPO_PUBLIC_SIGNING_KEY_IOS'],
  ['web', { EXPO_PUBLIC_SIGNING_KEY_ANDROID: 'key' }, 'builds'],
  ['ios', { EXPO_PUBLIC_SIGNING_KEY: 'key' }, 'builds'],
  ['android', { EXPO_PUBLIC_API_ORIGIN: 'http://127.0.0.1:4010' }, 'builds'],
])('a release for %s with %j: %s', async (platform, settings, answer) => {
  expect(await ask(`build('${platform}')`, settings)).toContain(answer);
});
