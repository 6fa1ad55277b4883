import type { HttpBindings } from '@hono/node-server';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** What goes wrong with the next requests that match. */
export interface Fault {
  /** Any method when absent. */
  method?: string;
  /** Part of the address. */
  path: string;
  /** Once when absent. */
  times?: number;
  /** Milliseconds before anything is done. */
  delay?: number;
  /** Milliseconds between the work and its answer. */
  answerDelay?: number;
  /** Answers this without doing the work. */
  status?: number;
  /** Answers with a web page, as a proxy does that stands before a service. */
  page?: boolean;
  /** Does the work and breaks the connection before the answer. */
  cutAnswer?: boolean;
  /** Laid over the answer's fields: a wrong checksum, for example. */
  answer?: Record<string, unknown>;
}

export function createFaults() {
  const planned: (Fault & { times: number })[] = [];

  const take = (method: string, address: string) => {
    const fault = planned.find(
      (one) => one.times > 0 && (!one.method || one.method === method) && address.includes(one.path),
    );
    if (fault) fault.times -= 1;
    return fault;
  };

  const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

  const middleware = createMiddleware<{ Bindings: HttpBindings }>(async (c, next) => {
    const fault = take(c.req.method, c.req.url);
    if (fault?.delay) await wait(fault.delay);
    const status = fault?.status as ContentfulStatusCode | undefined;
    if (fault?.page) return c.html('<!doctype html><title>We are back soon</title>', status);
    if (status) return c.text('This failure was ordered.', status);
    await next();
    if (fault?.answerDelay) await wait(fault.answerDelay);
    if (fault?.cutAnswer) c.env.incoming.socket.destroy();
    if (fault?.answer) c.res = Response.json({ ...(await c.res.json()), ...fault.answer }, c.res);
  });

  return { add: (fault: Fault) => planned.push({ times: 1, ...fault }), middleware };
}
