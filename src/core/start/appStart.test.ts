type AppStart = typeof import('@/core/start/appStart').appStart;

test('work waits for the first screen, comes one after another, and survives a piece that fails', () => {
  jest.useFakeTimers();
  let appStart!: AppStart;
  jest.isolateModules(() => {
    ({ appStart } = require('@/core/start/appStart') as { appStart: AppStart });
  });
  const done: string[] = [];
  appStart.after(() => {
    throw new Error('broken');
  });
  appStart.after(() => done.push('reports'));
  jest.advanceTimersByTime(10_000);
  expect(done).toEqual([]);

  appStart.end();
  expect(() => jest.runAllTimers()).toThrow('broken');
  jest.runAllTimers();
  appStart.after(() => done.push('later'));
  expect(done).toEqual(['reports', 'later']);
  jest.useRealTimers();
});
