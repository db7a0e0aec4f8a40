/*
 * Supplies the globals that React Native and its animation packages look for: flags, error hooks,
 * frames and a scheduler. Frames and scheduled tasks wait by `after`, the engine's own timer, so
 * they stop along with the engine, and what they throw becomes a complaint.
 */
import { aboutPackage } from '../native/packages';

/**
 * A task may return another function, which is the rest of its work.
 */
type Task = (isLate: boolean) => Task | unknown;

/** What React Native's native side puts in place before the app's code runs. */
export const runtimeGlobals = (
  after: (called: () => unknown, delay?: number) => number,
  complain: (text: string) => void,
) => ({
  RN$Bridgeless: true,
  RN$isRuntimeReady: () => true,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException: () => undefined,
  RN$inExceptionHandler: () => false,
  RN$handleException(error: Error) {
    // Anything can be thrown, so a value without a stack is told as it is.
    complain(`Exception: ${error?.stack ?? error}`);
    return true;
  },
  HermesInternal: {
    hasPromise: () => true,
    enablePromiseRejectionTracker: () => undefined,
    getRuntimeProperties: () => ({}),
  },
  TextEncoder,
  nativePerformanceNow: () => performance.now(),
  // About 60 frames a second; the time is read when the frame runs, not when it is asked for.
  requestAnimationFrame: (called: (now: number) => unknown) => after(() => called(performance.now()), 16),
  cancelAnimationFrame: (id: number) => clearTimeout(id),
  // The animation packages compare them with their own.
  _WORKLETS_VERSION_CPP: aboutPackage('react-native-worklets').version,
  _REANIMATED_VERSION_CPP: aboutPackage('react-native-reanimated').version,
  nativeRuntimeScheduler: {
    unstable_scheduleCallback(_priority: number, run: Task) {
      const task = { isCancelled: false };
      after(() => {
        let next: unknown = run;
        // The rest of a task follows at once in the same timer. The mark is read before each part,
        // so a task that is cancelled halfway goes no further.
        while (typeof next === 'function' && !task.isCancelled) next = (next as Task)(false);
      });
      return task;
    },
    // The timer still fires, but its loop finds the mark and runs nothing.
    unstable_cancelCallback: (task: { isCancelled: boolean }) => (task.isCancelled = true),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_now: () => performance.now(),
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  },
});
