/*
 * Assembles the whole server: it creates and fills one shared state, then sets up the Hono app
 * around it. Each request first gets the state and its caller from a middleware, then reaches the
 * routes, which read both from the call. Thrown refusals end in one error handler that turns them
 * into JSON. The middleware has to be registered before the routes, because Hono runs handlers in
 * the order of registration.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { accountRoutes, bearer } from './accounts/routes';
import { editingRoutes } from './advertisements/editing';
import { fileRoutes } from './advertisements/files';
import { advertisementRoutes } from './advertisements/routes';
import { cooperationRoutes } from './agencies/cooperation';
import { agencyRoutes } from './agencies/routes';
import { reviewRoutes } from './agents/reviews';
import { agentRoutes } from './agents/routes';
import { type Env, notFound, Refusal, unauthorised } from './http';
import { mapRoutes } from './map/routes';
import { gatewayRoutes } from './payments/gateway';
import { paymentRoutes } from './payments/routes';
import { pictureRoutes } from './pictures/routes';
import { placeRoutes } from './places/routes';
import { pushRoutes } from './push/routes';
import { reportRoutes } from './reports';
import { agentRequestRoutes } from './requests/agentRoutes';
import { requestRoutes } from './requests/routes';
import { fill } from './seed/fill';
import { localSettings } from './settings';
import { State, type Surroundings } from './state';
import { usageRoutes } from './usage';
import { websiteRoutes } from './website';

/** The marketplace with the data it always starts with; `app.fetch` answers without a port. */
export function createMarketplace(options: Partial<Surroundings> = {}) {
  // The options come last and so replace single defaults, for example the clock or the approval
  // delay, while the rest stay.
  const state = new State({
    settings: localSettings,
    now: () => new Date(),
    print: (line) => console.log(line),
    approval_delay: 20_000,
    ...options,
  });
  fill(state);

  const app = new Hono<Env>();
  app.use(cors());

  app.use(async (call, next) => {
    call.set('state', state);
    // Set before the path is tested, so that routes outside the API also find a caller, namely
    // null.
    call.set('caller', null);
    const { pathname } = new URL(call.req.url);
    // Only paths under `/api/` and `/oauth/` need a token; others go straight on.
    if (!/^\/(api|oauth)\//.test(pathname)) return next();

    const token = bearer(call);
    // An unknown token falls back to account id 0, so no account may ever have that id.
    const account = state.accounts.get(state.tokens.get(token) ?? 0) ?? null;
    // The general access token from the settings belongs to no account and lets a guest through
    // with a null caller. Any other token without an account is refused with 401.
    if (!account && token !== state.surroundings.settings.access_token) throw unauthorised();
    call.set('caller', account);
    await next();
    // Set after `next`, once there is a response to carry it.
    call.header('Cache-Control', 'no-store');
  });

  app.route('/', accountRoutes);
  app.route('/', advertisementRoutes);
  app.route('/', editingRoutes);
  app.route('/', fileRoutes);
  app.route('/', agentRoutes);
  app.route('/', reviewRoutes);
  app.route('/', agencyRoutes);
  app.route('/', cooperationRoutes);
  app.route('/', reportRoutes);
  app.route('/', requestRoutes);
  app.route('/', agentRequestRoutes);
  app.route('/', paymentRoutes);
  app.route('/', gatewayRoutes);
  // These routes need the push app id when they are built, so it is read from the finished state
  // and respects replaced settings.
  app.route('/', pushRoutes(state.surroundings.settings.push_app_id));
  app.route('/', usageRoutes);
  app.route('/', pictureRoutes);
  app.route('/', websiteRoutes);
  app.route('/', placeRoutes);
  app.route('/', mapRoutes);

  // Refusals are built as fresh responses, so they bring their own `no-store` header.
  const answer = (refusal: Refusal) =>
    Response.json(refusal.failure, { status: refusal.status, headers: { 'Cache-Control': 'no-store' } });
  // Unmatched paths get the same JSON form as a refusal thrown by a route.
  app.notFound(() => answer(notFound()));
  app.onError((error) => {
    // A refusal is an expected answer and isn't logged. Anything else is logged in full, and the
    // client sees just a general message with status 500.
    if (error instanceof Refusal) return answer(error);
    console.error(error);
    return Response.json({ message: 'خطایی در سرور رخ داد. لطفا دوباره تلاش کنید.' }, { status: 500 });
  });

  return { app, state };
}
