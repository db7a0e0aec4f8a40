import type { AddressInfo } from 'node:net';

import { createMarketplace } from './server';

// Port 0 takes any free one; whoever started the server reads it from the line below.
const server = createMarketplace();
server.listen(Number(process.env.PORT ?? 4010), () => {
  console.log(`Marketplace on http://127.0.0.1:${(server.address() as AddressInfo).port}`);
});
