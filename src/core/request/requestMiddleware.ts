import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import { getFirstError } from '@/core/request/envelope';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { getConnectionConfig } from '@/core/request/getConnectionConfig';
import type { RequestPayload, Step } from '@/core/store/types';
import { sendHttp } from '@/platform/http';

/** What a request takes from the state, read anew for each one. */
interface RequestContext {
  session: { id: number; token: string };
  bases: { URL: string; APIS: string };
  attribution: { adid?: string; idfa?: string; googleAdid?: string };
}

const REPEAT_WINDOW = 2000;

/** Reports of the device's place and permission pass at most once in the window, whatever they carry. */
const GATED_ENDPOINTS = ['manager/saveLocation/', 'manager/saveGeoStatus/'];

const FORM = 'application/x-www-form-urlencoded';

export const attributionHeaders = ({ adid, idfa, googleAdid }: RequestContext['attribution']) => ({
  ...(adid && { 'adjust-device-id': adid }),
  ...(idfa && { idfa }),
  ...(googleAdid && { 'google-adid': googleAdid }),
});

function buildRequestURL({ endpoint, useAPIS }: RequestPayload, { session, bases }: RequestContext) {
  const path = endpoint.replace(/#/g, '%23');
  return (
    `${useAPIS ? bases.APIS : bases.URL}${path}${path.includes('?') ? '&' : '?'}` +
    `lang=${i18n.language}&token=${session.token}&m_id=${session.id}&partner_id=${envConfig.hashConfig.partner_id}`
  );
}

function send(payload: RequestPayload, context: RequestContext) {
  const { data = '', method = 'post', headers, onProgress } = payload;
  const isForm = typeof data === 'string' && method !== 'get';
  return sendHttp({
    url: generateHashedURI(buildRequestURL(payload, context)),
    method,
    headers: {
      ...getConnectionConfig({ ...(isForm && { 'Content-Type': FORM }), ...headers }).headers,
      ...attributionHeaders(context.attribution),
    },
    data,
    onProgress,
  });
}

/** The app goes offline by the words of the original failure. */
const failAlone = ({ endpoint }: RequestPayload) => {
  throw new Error(`No answer from ${endpoint.split('?')[0]}`);
};

/** Replaces the payload that names an endpoint by the request in flight, or drops it as a repeat. */
export function createRequestMiddleware<State>(readContext: (state: State) => RequestContext): Step<State> {
  let last: { payload?: RequestPayload; time: number } = { time: -Infinity };
  const gates: Record<string, number> = {};

  return ({ getState }) =>
    (next) =>
    (action) => {
      const payload = action?.payload as RequestPayload | undefined;
      if (!payload?.endpoint) return next(action);

      const now = Date.now();
      // A clock that was set back tells nothing of how long ago something was.
      const isRecent = (time = -Infinity) => now >= time && now - time < REPEAT_WINDOW;
      if (GATED_ENDPOINTS.includes(payload.endpoint)) {
        if (isRecent(gates[payload.endpoint])) return Promise.resolve();
        gates[payload.endpoint] = now;
      }
      const isRepeat = isRecent(last.time) && isDeepEqual(payload, last.payload);
      if (isRepeat && !payload.allowMultiple) return Promise.resolve();
      last = { payload, time: now };

      const answer = send(payload, readContext(getState()));
      // What was refused may be asked for again at once: whoever presses "Save" anew isn't ignored.
      const allowAnew = (given: unknown) => {
        if (getFirstError({ payload: given }) && last.payload === payload) last = { time: -Infinity };
      };
      answer.then(allowAnew, () => undefined);
      return next({
        ...action,
        payload: payload.isBackground ? answer.catch(() => failAlone(payload)) : answer,
      });
    };
}
