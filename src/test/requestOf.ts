import { marketplace } from '@/test/marketplace';
import { ownQuery } from '@/test/ownQuery';

/** The request that the step causes, as it arrived, without what every request carries. Nothing when none came. */
export async function requestOf(step: () => unknown) {
  await marketplace.control({ forgetRequests: true });
  await step();
  const [request] = await marketplace.control({});
  if (!request) return undefined;
  const { method, base, endpoint, query, body } = request;
  return { to: `${method} ${base} ${endpoint}`, query: ownQuery(query), body };
}
