import { createServer, type ServerOptions } from './createServer';
import { services } from './services';

interface BackendOptions extends ServerOptions {
  port: number;
  /** "0.0.0.0" lets phones on the local network in. Steering stays closed to them. */
  host?: string;
}

export async function startBackend({ port, host = 'localhost', ...options }: BackendOptions) {
  const { server } = createServer(services, options);
  const address = await server.listen({ port, host });
  return { url: `http://localhost:${new URL(address).port}`, close: () => server.close() };
}
