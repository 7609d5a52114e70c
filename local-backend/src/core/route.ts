import type { IncomingHttpHeaders } from 'node:http';
import type { GenericSchema } from 'valibot';
import type { Customer } from '../customer/customer';
import type { GatewayKey } from './applicationKeys';
import type { Refusal } from './reply';
import type { Shop } from './shop';

/**
 * The token that a route demands.
 * - `customer`: the customer's, as Bearer
 * - `identity`: the customer's, in the header `access_token`
 * - `app`: the client token, as Bearer
 * - `app+device`: the client token; the caller is the customer whose token last came with this `device-id`
 */
export type Access = 'customer' | 'identity' | 'app' | 'app+identity' | 'app+device' | 'open';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

interface RouteOptions<Who extends Access, Query, Body> {
  /** `customer` unless given. Routes under /local/ need no token: they answer this machine only. */
  access?: Who;
  /** What the header `x-api-key` must hold; of a list, any one. */
  key?: GatewayKey | GatewayKey[];
  query?: GenericSchema<unknown, Query>;
  body?: GenericSchema<unknown, Body>;
}

type ParamNames<Path> = Path extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | ParamNames<`/${Rest}`>
  : Path extends `${string}/:${infer Name}`
    ? Name
    : never;

interface Call<Params extends string = string, Query = unknown, Body = unknown> {
  shop: Shop;
  params: Record<Params, string>;
  query: Query;
  body: Body;
  headers: IncomingHttpHeaders;
  /** Which of the route's keys was sent. */
  key?: GatewayKey;
}

type Caller<Path, Who> = Path extends `/local/${string}`
  ? unknown
  : Who extends 'app' | 'open'
    ? unknown
    : { customer: Customer };

export interface Route extends RouteOptions<Access, unknown, unknown> {
  method: Method;
  paths: string[];
  access: Access;
  handle(call: Call & { customer?: Customer }): unknown;
}

export const isSteering = (path: string) => path.startsWith('/local/');

const routeFor =
  (method: Method) =>
  <const Path extends string, Who extends Access = 'customer', Query = undefined, Body = undefined>(
    path: Path | Path[],
    options: RouteOptions<Who, Query, Body> = {},
  ) => ({
    /**
     * `Reply` is never inferred: name the contract. The handler runs as one `shop.change`. An `async` handler is not
     * undone when it refuses: it makes its changes in a `shop.change` of its own, after its last `await`.
     */
    answers<Reply = never>(
      handle: (
        call: Call<ParamNames<Path>, Query, Body> & Caller<Path, Who>,
      ) => NoInfer<Reply> | Promise<NoInfer<Reply>> | Refusal,
    ): Route {
      const paths: string[] = Array.isArray(path) ? path : [path];
      const access = options.access ?? (paths.every(isSteering) ? 'open' : 'customer');
      return { ...options, method, paths, access, handle: handle as Route['handle'] };
    },
  });

export const get = routeFor('GET');
export const post = routeFor('POST');
export const put = routeFor('PUT');
export const patch = routeFor('PATCH');
export const del = routeFor('DELETE');
