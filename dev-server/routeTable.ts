/*
 * Joins the route modules' handlers into one lookup by route name. Each entry's isPrivate tells
 * the caller of the table which arguments the handler takes: a private one expects the member
 * between the body and the state.
 */
import type {PrivateHandler, PublicHandler} from './route';
import {accountRoutes} from './routes/account';
import {activityRoutes} from './routes/activity';
import {applicationRoutes} from './routes/application';
import {conversationRoutes} from './routes/conversations';
import {matchmakerRoutes} from './routes/matchmaker';
import {profileRoutes} from './routes/profiles';
import {searchRoutes} from './routes/search';
import {signInRoutes} from './routes/signIn';

type Entry = {isPrivate: false; handle: PublicHandler} | {isPrivate: true; handle: PrivateHandler};

const publicRoutes = {...applicationRoutes, ...signInRoutes};
/**
 * When two modules share a name, the later spread wins; a private route likewise replaces a public
 * one.
 */
const privateRoutes = {
  ...accountRoutes,
  ...profileRoutes,
  ...conversationRoutes,
  ...activityRoutes,
  ...searchRoutes,
  ...matchmakerRoutes,
};

/** Every route that the server answers, by name. */
export const routeTable: Record<string, Entry | undefined> = Object.fromEntries<Entry>([
  ...Object.entries(publicRoutes).map(([name, handle]) => [name, {isPrivate: false, handle}] as [string, Entry]),
  ...Object.entries(privateRoutes).map(([name, handle]) => [name, {isPrivate: true, handle}] as [string, Entry]),
]);
