import {CommonActions, createNavigationContainerRef, StackActions} from '@react-navigation/native';
import {getScreen} from './pageTable';
import {isInboxTab, isMainTab, isNotificationTab} from './tabs';

export type PageParams = Record<string, unknown>;

/** The navigation container fills it when it mounts. Until then no page can be shown. */
export const navigationRef = createNavigationContainerRef();

type Place = {route: string; params?: PageParams; deepest: string};

/** Where a name is found: a screen of the stack, or a tab within one. */
const findPlace = (name: string, params?: PageParams): Place | undefined => {
  if (isInboxTab(name)) return {route: 'main', params: {screen: 'inbox', params: {screen: name}}, deepest: name};
  if (isMainTab(name)) {
    const inner = name === 'inbox' && isInboxTab(params?.screen) ? (params?.screen as string) : undefined;
    return {route: 'main', params: {screen: name, params: inner && {screen: inner}}, deepest: inner ?? name};
  }
  if (isNotificationTab(name)) return {route: 'notification', params: {screen: name}, deepest: name};
  if (!getScreen(name)) return undefined;
  if (name === 'main') {
    // Callers also ask for the tab "main", which stands for the home tab.
    const screen = isMainTab(params?.screen) ? (params?.screen as string) : 'mainSearchTab';
    return {route: 'main', params: {screen}, deepest: screen};
  }
  const hasTab = name === 'notification' && isNotificationTab(params?.screen);
  return {route: name, params, deepest: hasTab ? (params?.screen as string) : name};
};

type Step = {key: string; name: string};
type State = {index?: number; routes: {key?: string; name: string; state?: State}[]};

/** The focused screen and, from the outside in, what holds it. */
const readFocusedPath = (): Step[] => {
  const path: Step[] = [];
  let state = navigationRef.isReady() ? (navigationRef.getRootState() as State | undefined) : undefined;
  while (state) {
    const route: State['routes'][number] | undefined = state.routes[state.index ?? state.routes.length - 1];
    if (!route) break;
    path.push({key: route.key ?? '', name: route.name});
    state = route.state;
  }
  return path;
};

let knownPath: Step[] = [];
/** A tab within a shown screen is reached only when the screen draws again. */
let awaitedTab = '';

const move = (action: Parameters<typeof navigationRef.dispatch>[0], deepest: string) => {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(action);
  knownPath = readFocusedPath();
  awaitedTab = knownPath.some(step => step.name === deepest) ? '' : deepest;
};

export const navigateTo = (name: string, params?: PageParams) => {
  const place = findPlace(name, params);
  if (!place) return;
  const pop = place.route === 'main' || place.route === 'notification';
  move(CommonActions.navigate(place.route, place.params, {pop}), place.deepest);
};

export const push = (name: string, params?: PageParams) => {
  const place = findPlace(name, params);
  if (place) move(StackActions.push(place.route, place.params), place.deepest);
};

export const resetTo = (name: string, params?: PageParams) => {
  const place = findPlace(name, params);
  if (place) move(CommonActions.reset({index: 0, routes: [{name: place.route, params: place.params}]}), place.deepest);
};

export const goBack = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return;
  navigationRef.goBack();
  knownPath = readFocusedPath();
  awaitedTab = '';
};

export const changeCurrentRouteParams = (params: PageParams) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.setParams(params));
};

export const getCurrentRoute = (): string => readFocusedPath().at(-1)?.name ?? '';

/** Whether this member's page of that name is shown. */
export const isPageOf = (name: string, userID: number) => {
  const route = (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined) as {name: string; params?: PageParams} | undefined;
  return route?.name === name && Number(route.params?.userID) === userID;
};

/** Calls back with the page left when the container moved by itself: by a swipe or the browser's back button. */
export const listenToOwnMoves = (onMove: (previousPage: string) => void) =>
  navigationRef.addListener('state', () => {
    const path = readFocusedPath();
    const before = knownPath;
    knownPath = path;
    const isReached = awaitedTab !== '' && path.some(step => step.name === awaitedTab);
    if (isReached) awaitedTab = '';
    const isDeeper = before.every((step, depth) => step.key === path[depth]?.key);
    if (!isReached && !isDeeper) onMove(before.at(-1)?.name ?? '');
  });
