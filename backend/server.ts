import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { cloudLibrary } from './albums/cloudLibrary';
import { albums } from './albums/service';
import type { Context } from './context';
import { createFaults } from './faults';
import { serveLive } from './live';
import { page } from './page';
import { refusalIn } from './refusals';
import { remoteConfig } from './remoteConfig';
import { Refusal, type Service } from './requests';
import { accountSheets } from './services/accountSheets';
import { addresses } from './services/addresses';
import { catalogue } from './services/catalogue';
import { databases } from './services/databases';
import { files } from './services/files';
import { memberships, subscriptions } from './services/memberships';
import { messages, messagingService } from './services/messages';
import { passwordReset } from './services/passwordReset';
import { cartPayments, payments } from './services/payments';
import { photoBooks } from './services/photoBooks';
import { pictureOrders } from './services/pictureOrders';
import { placeSearch, postcodes } from './services/places';
import { shopOrders } from './services/shopOrders';
import { signIn } from './services/signIn';
import { stories } from './services/stories';
import { support, supportDesk } from './services/support';
import { testing } from './services/testing';
import { userPictures } from './services/userPictures';
import { users } from './services/users';
import { site } from './site';
import { StartError } from './startError';

/** Every area of every service, below the address that the build configuration gives the app. */
const services: [base: string, service: Service][] = [
  ['/api', users],
  ['/api', addresses],
  ['/api', cartPayments],
  ['/api', catalogue],
  ['/api', memberships],
  ['/api', messages],
  ['/api', pictureOrders],
  ['/api', postcodes],
  ['/api', stories],
  ['/api', support],
  ['/api', userPictures],
  ['/orders', shopOrders],
  ['/payments', payments],
  ['/subscriptions', subscriptions],
  ['/photobooks', photoBooks],
  ['/messaging', messagingService],
  ['/desk', supportDesk],
  ['/cloud/auth', signIn],
  ['/cloud/auth/password-reset', passwordReset],
  ['/cloud/account-sheets', accountSheets],
  ['/cloud/files', files],
  ['/cloud/places', placeSearch],
  ['/cloud/photo-library', cloudLibrary],
  ['/cloud/samples', albums],
  ['/cloud', databases],
];
const serviceBases =
  /^\/(api|orders|payments|subscriptions|photobooks|entitlements|messaging|desk|cloud|test)(\/|$)/;

function createApp(context: Context) {
  const app = new Hono<{ Bindings: HttpBindings }>();
  // With `npm run dev` the page comes from another address.
  app.use(cors({ origin: '*', maxAge: 600 }));

  const faults = createFaults();
  if (context.test) app.use(faults.middleware);
  const testServices: typeof services = context.test ? [['/test', testing(faults.add)]] : [];
  for (const [base, service] of [...services, ...testServices]) {
    const routes = new Hono<{ Bindings: HttpBindings }>();
    service(routes, context);
    app.route(base, routes);
  }
  app.get('/cloud/remote-config', (c) =>
    c.json({ ...remoteConfig, ...Object.fromEntries(context.table('remoteConfig').entries()) }),
  );
  app.all('*', (c, next) =>
    serviceBases.test(c.req.path) ? c.text('There is nothing at this address.', 404) : next(),
  );
  app.route('/site', site);
  app.route('/', page(context));

  app.onError((error, c) => {
    const language = c.req.header('accept-language');
    if (error instanceof Refusal)
      return c.text(refusalIn(language, error.message, error.values), error.status);
    if (error instanceof HTTPException) return error.getResponse();
    console.error(`${c.req.method} ${c.req.path} failed:`, error);
    return c.text(refusalIn(language, 'Something went wrong on our side.'), 500);
  });
  return app;
}

/** Resolves once requests are answered at `context.url`. */
export async function listen(context: Context, port: number): Promise<void> {
  const server = createAdaptorServer({ fetch: createApp(context).fetch }) as Server;
  // Node would end a connection after five quiet seconds: just when a test that was busy sends its next request.
  server.keepAliveTimeout = 0;
  server.listen(port, 'localhost');
  try {
    await once(server, 'listening');
  } catch (error) {
    const { code, message } = error as NodeJS.ErrnoException;
    throw new StartError(
      code === 'EADDRINUSE'
        ? `Port ${port} is taken by another program; choose one with --port, or any free one with --port 0.`
        : `Port ${port} cannot be used: ${message}.`,
    );
  }
  context.url = `http://localhost:${(server.address() as AddressInfo).port}`;
  serveLive(server, context);
}
