import { marketplace } from '@/test/marketplace';

const CARRIED_BY_ALL = ['lang', 'token', 'm_id', 'partner_id', 'hash'];

/** The request that the step causes, as it arrived, without what every request carries. Nothing when none came. */
export async function requestOf(step: () => unknown) {
  await marketplace.control({ forgetRequests: true });
  await step();
  const [request] = await marketplace.control({});
  if (!request) return undefined;
  const { method, base, endpoint, body } = request;
  const query = Object.fromEntries(
    Object.entries(request.query).filter(([name]) => !CARRIED_BY_ALL.includes(name)),
  );
  return { to: `${method} ${base} ${endpoint}`, query, body };
}
