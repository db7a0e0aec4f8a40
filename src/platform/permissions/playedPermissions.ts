import type { PermissionKind, Permissions, PermissionStatus } from './types';

/**
 * The permissions of a phone, played in the page: they start as not asked, a question is answered with "granted", and
 * the answers outlive a reload. A test sets `states` (what the system holds) and `answers` (what the user will say).
 */
interface PermissionsRecord {
  states: Partial<Record<PermissionKind, PermissionStatus>>;
  answers: Partial<Record<PermissionKind, PermissionStatus>>;
  asked: PermissionKind[];
}

const KEY = 'device.permissions';

function readStates(): PermissionsRecord['states'] {
  try {
    return JSON.parse(window.localStorage.getItem(KEY) ?? '{}');
  } catch {
    return {};
  }
}

export const permissionsRecord: PermissionsRecord = { states: readStates(), answers: {}, asked: [] };

(globalThis as { __permissions?: PermissionsRecord }).__permissions = permissionsRecord;

export const playedPermissions: Permissions = {
  check: async (kind) => permissionsRecord.states[kind] ?? 'denied',
  async request(kind) {
    const held = permissionsRecord.states[kind] ?? 'denied';
    if (held !== 'denied') return held;
    permissionsRecord.asked.push(kind);
    const answer = permissionsRecord.answers[kind] ?? 'granted';
    permissionsRecord.states[kind] = answer;
    window.localStorage?.setItem(KEY, JSON.stringify(permissionsRecord.states));
    return answer;
  },
};
