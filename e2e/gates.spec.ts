import {expect, type Page, type Server, test} from './application';
import {button, openApplication, passSplash} from './steps';

const versionCheck = 'vt7PersonalCall/vt7CheckActionVersionWithUserIDRoute';

const announce = (server: Server, path: string, value: object | null) =>
  server.control('realtime', {path: `additionalData/testing/${path}`, value});
const announceMaintenance = (server: Server, active: boolean) =>
  announce(server, 'u_maintenance', {active, platform: 'ALL', versions: 'ALL'});

for (const {locale, ...text} of [
  {
    locale: 'en-GB',
    pledge: 'I swear to Allah',
    maintenance: 'Maintenance',
    update: 'Update Required',
    connection: 'Lost Connection',
    clock: 'Date and Time',
    retry: 'Try again',
  },
  {
    locale: 'ar-SA',
    pledge: 'أقسم بالله',
    maintenance: 'صيانة',
    update: 'التحديث مطلوب',
    connection: 'انقطع الاتصال',
    clock: 'التاريخ والوقت',
    retry: 'إعادة المحاولة',
  },
]) {
  test.describe(locale, () => {
    test.use({locale});

    const firstButton = (page: Page) => button(page, text.pledge);
    const expectGate = async (page: Page, name: string) => {
      await expect(page.getByRole('dialog', {name, exact: true})).toBeVisible();
      // A first page that still slides in would be scrolled into view, and the gate with it.
      await page.clock.runFor(1000);
      await expect(firstButton(page).click({trial: true, timeout: 300})).rejects.toThrow();
    };

    test('an update and maintenance that are announced cover the page until they are over', async ({page, server}) => {
      await openApplication(page, text.pledge);
      await announceMaintenance(server, true);
      await expectGate(page, text.maintenance);
      await announce(server, 'versions/8_4_6', {isUpdatable: true, status: 'new_version_required', platform: 'ALL'});
      await expectGate(page, text.update);
      await announce(server, 'versions/8_4_6', null);
      await expectGate(page, text.maintenance);
      await announceMaintenance(server, false);
      await passSplash(page, firstButton(page));
    });

    test('a server that refuses this version asks for the update', async ({page, server}) => {
      await server.answer({route: 'vt7AppCall/vt7GetAppFeaturesRoute', errorNumber: 311});
      await page.clock.install();
      await page.goto('/');
      await expectGate(page, text.update);
    });

    test('maintenance that only the server tells of ends with "Try again"', async ({page, server}) => {
      await server.answer({route: versionCheck, data: {isUnderMaintenance: true}});
      await page.clock.install();
      await page.goto('/');
      await expectGate(page, text.maintenance);
      await button(page, text.retry).click();
      await expect(button(page, text.retry)).toBeEnabled();
      await expectGate(page, text.maintenance);
      await server.answer({route: versionCheck, times: 0});
      await button(page, text.retry).click();
      await passSplash(page, firstButton(page));
    });

    test('a lost connection and a wrong clock each say so', async ({page, server}) => {
      await openApplication(page, text.pledge);
      await page.context().setOffline(true);
      await expectGate(page, text.connection);
      await page.context().setOffline(false);
      await passSplash(page, firstButton(page));

      await server.control('clock', {offset: 5 * 24 * 3_600_000});
      await page.reload();
      await expectGate(page, text.clock);
    });
  });
}
