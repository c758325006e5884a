import {expect, type Locator, type Page} from '@playwright/test';
import type {Server} from './application';

export const button = (page: Page | Locator, name: string) => page.getByRole('button', {name, exact: true});

/** The splash keeps to a timetable of its own; the page's clock runs over it. */
export const passSplash = (page: Page, target: Locator) =>
  expect(async () => {
    await page.clock.runFor(1000);
    await target.click({trial: true, timeout: 1000});
  }).toPass({timeout: 45_000, intervals: [50]});

export const openApplication = async (page: Page, firstButton = 'I swear to Allah') => {
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, button(page, firstButton));
};

/** From the first page to the form for address and password. */
export const openSignInByEmail = async (page: Page) => {
  await openApplication(page);
  await button(page, 'I swear to Allah').click();
  await button(page, 'Yes').click();
  await button(page, 'Login by email').click();
};

export const submitSignIn = async (page: Page, email: string, password = 'salaam123') => {
  await page.getByRole('textbox', {name: 'E-mail'}).fill(email);
  await page.getByRole('textbox', {name: 'Password'}).fill(password);
  await button(page, 'Continue').click();
};

/** A member of dev-server/seed/people.ts, from the first page to the main tabs. */
export const signIn = async (page: Page, email: string) => {
  await openSignInByEmail(page);
  await submitSignIn(page, email);
  await passSplash(page, page.getByRole('tab').first());
};

/** Lets the application's time pass until the text is there. */
export const waitForText = (page: Page, text: string) =>
  expect(async () => {
    await page.clock.fastForward(10_000);
    await expect(page.getByText(text).last()).toBeVisible({timeout: 100});
  }).toPass();

/** Asks the navigator itself, where the way through the application isn't what is tried. */
export const openPage = (page: Page, name: string, params: object = {}) =>
  page.evaluate(
    route => {
      type Push = (name: string, params: object) => void;
      type Fiber = {memoizedProps?: {navigation?: {push?: Push}}; child?: Fiber; sibling?: Fiber};
      const root = document.getElementById('root') as unknown as Record<string, {stateNode: {current: Fiber}}>;
      const waiting: (Fiber | undefined)[] = [
        root[Object.keys(root).find(key => key.startsWith('__reactContainer')) ?? '']?.stateNode.current,
      ];
      while (waiting.length) {
        const fiber = waiting.pop();
        const push = fiber?.memoizedProps?.navigation?.push;
        if (push) return push(route.name, route.params);
        if (fiber) waiting.push(fiber.sibling, fiber.child);
      }
      throw new Error('There is no navigator on the page');
    },
    {name, params},
  );

/** A member's application at its main tabs, without the way through the sign-in. */
export const startAs = async (page: Page, server: Server, userID: number) => {
  await server.control('signInAs', {userID});
  await page.clock.install();
  await page.goto('/');
  await passSplash(page, page.getByRole('tab').first());
};

export const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

/** One member writes to another, without an application of their own. */
export const writeAs = (server: Server, from: number, to: number, message: string) =>
  server.control('as', {userID: from, route: 'vt7NewMessageCall/vt7SendMessageRoute', body: {peerID: uuidOf(to), type: 'text', message}});
