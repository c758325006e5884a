import type {ComponentType} from 'react';
import type {ColorName} from '../../ui/theme/colors';
import {isInboxTab, isMainTab, isNotificationTab} from './tabs';

/** Every page with what it is opened with. The table of all pages fills it in. */
export interface Pages {}

export type PageName = keyof Pages;
/** For a page that is opened without parameters. */
export type NoParams = undefined;

export type Edges = {top: ColorName; bottom: ColorName};

type PageRow = {
  /** Called when the page is first opened, so that its code loads only then. A name without a screen stands for a tab or place within one. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows the parameters of its own page
  screen?: () => ComponentType<any>;
  /** Colours of the strips above and below the content. Without them those of the page before stay. */
  edges?: Edges | (() => Edges);
  /** It shows what other members wrote or look like: no screenshots. */
  isPrivate?: true;
  onEnter?: () => unknown;
  onLeave?: () => unknown;
  /** A step back of the page's own. True when there was one, so that the page stays. */
  onBack?: () => boolean;
  /** The number on the button of a tab. */
  countUnread?: () => number;
  /** What lies beneath the finger where a tap can bring the next of its kind to the same place: after a change the page is deaf for a moment. */
  getTarget?: () => unknown;
  /** Which further step or editor has taken the place of what the page shows first: empty or false while none has. */
  getStep?: () => string | boolean;
};

/** A subject's pages: one row each. `Params` says what each is opened with. */
export type PageTable<Params> = {[Name in keyof Params]: PageRow};

export const WHITE_EDGES: Edges = {top: 'WHITE', bottom: 'WHITE'};

let pages: Record<string, PageRow> = {};

/** The start hands over the pages of all subjects. */
export const registerPages = (rows: PageTable<Pages>) => {
  pages = rows;
};

/** Also for names from outside: nothing for one that isn't a page's. */
export const getPage = (name: string): PageRow | undefined => (isPageName(name) ? pages[name] : undefined);

export const isPageName = (name: unknown): name is PageName => typeof name === 'string' && Object.hasOwn(pages, name);

export const getScreen = (name: string) => getPage(name)?.screen;

/** Those of these names that have a screen, each with it. */
export const getScreens = <Name extends string>(names: readonly Name[]) =>
  names.flatMap(name => {
    const screen = getScreen(name);
    return screen ? [[name, screen] as const] : [];
  });

/** The pages that stand by themselves; the others are tabs of these. */
export const getStackScreens = () =>
  getScreens(Object.keys(pages).filter(name => !isMainTab(name) && !isInboxTab(name) && !isNotificationTab(name)));
