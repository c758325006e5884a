// Reads the native projects that a build has written and says what would fail only on a phone, or in a store.
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

const permission = name => `android.permission.${name}`;
const mediaPermissions = ['IMAGES', 'VIDEO', 'AUDIO', 'VISUAL_USER_SELECTED'].map(name => permission(`READ_MEDIA_${name}`));
const adPermissions = ['AD_ID', 'ATTRIBUTION', 'CUSTOM_AUDIENCE', 'TOPICS'].map(name => permission(`ACCESS_ADSERVICES_${name}`));
const reasons = ['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd', 'LocationWhenInUse', 'UserTracking'];
const isKey = text => /^A[\w-]{38}$/.test(text ?? '');

/** One line for each fault; none when the projects are sound. */
export const findNativeFaults = (folder, settings, version) => {
  const read = (...path) => readFileSync(join(folder, ...path), 'utf8');
  const faults = [];
  const expect = (holds, fault) => holds || faults.push(fault);

  const name = readdirSync(join(folder, 'ios')).find(each => existsSync(join(folder, 'ios', each, 'Info.plist')));
  const info = read('ios', name, 'Info.plist');
  const textOf = (key, list = info) => list.match(new RegExp(`<key>${key}</key>\\s*<string>([^<]+)</string>`))?.[1];
  for (const reason of reasons) expect(textOf(`NS${reason}UsageDescription`), `iOS: no text says what ${reason} is for`);
  for (const language of ['ar', 'fr', 'tr']) {
    const texts = read('ios', name, 'Supporting', `${language}.lproj`, 'InfoPlist.strings');
    for (const reason of reasons)
      expect(texts.includes(`NS${reason}UsageDescription = `), `iOS: no text in "${language}" says what ${reason} is for`);
  }
  expect(!/UsageDescription<\/key>\s*<string>Allow \$/.test(info), "iOS: a permission is asked for in a library's words");
  expect(!/<string>audio<\/string>/.test(info), 'iOS: the application claims to play sound in the background');
  expect(/<string>remote-notification<\/string>/.test(info), 'iOS: push messages do nothing while the application is in the background');
  const service = read('ios', name, 'GoogleService-Info.plist');
  const returnScheme = `app-${textOf('GOOGLE_APP_ID', service)?.replaceAll(':', '-')}`;
  for (const scheme of ['halvira', `fb${settings.FACEBOOK_APP_ID}`, returnScheme])
    expect(info.includes(`<string>${scheme}</string>`), `iOS: links that start with ${scheme} don't open the application`);
  expect(textOf('GADApplicationIdentifier') === settings.ADMOB_APP_ID_IOS, "iOS: the id of Google's advertisements is missing");
  expect(isKey(textOf('API_KEY', service)), "iOS: the key of Google's services has a shape that ends the application at its start");
  const start = read('ios', name, 'AppDelegate.swift');
  expect(
    start.includes('allowRTL(false)') && start.includes('.forceLeftToRight'),
    'iOS: Arabic phones would mirror the layout a second time',
  );
  expect(start.includes('isExcludedFromBackup = true'), "iOS: the encrypted store goes into the phone's backup");

  const manifest = read('android', 'app', 'src', 'main', 'AndroidManifest.xml');
  const permissions = new Map(
    [...manifest.matchAll(/<uses-permission android:name="([^"]+)"([^>]*)>/g)].map(([, each, rest]) => [each, !rest.includes('"remove"')]),
  );
  for (const each of ['CAMERA', 'RECORD_AUDIO'].map(permission)) expect(permissions.get(each), `Android: ${each} is missing`);
  for (const each of [...mediaPermissions, ...adPermissions]) expect(permissions.get(each) === false, `Android: ${each} isn't removed`);
  expect(!manifest.includes('mediaPlayback'), 'Android: the application claims to play sound in the background');
  expect(
    manifest.includes('android:windowSoftInputMode="adjustResize"'),
    'Android: the system and the application both make room for the keyboard',
  );
  const changes = manifest.match(/android:name="\.MainActivity" android:configChanges="([^"]+)"/)?.[1].split('|') ?? [];
  for (const change of ['density', 'fontScale', 'locale', 'navigation'])
    expect(changes.includes(change), `Android: a change of ${change} ends the page in sight`);
  expect(manifest.includes('android:scheme="mailto"'), 'Android: links for mail do nothing on web pages');
  expect(/AutoInitEnabled" android:value="true"/.test(manifest), 'Android: Facebook refuses every request');
  const colour = manifest.match(/<meta-data android:name="com\.google\.firebase\.messaging\.default_notification_color"[^>]*>/)?.[0];
  expect(!colour || colour.includes('tools:replace'), 'Android: the manifests disagree on the colour of notifications');
  expect(manifest.includes('android:supportsRtl="false"'), 'Android: Arabic phones would mirror the layout a second time');
  expect(manifest.includes('android:allowBackup="false"'), "Android: the encrypted store goes into the phone's backup");
  const rules = manifest.match(/android:dataExtractionRules="@xml\/(\w+)"/)?.[1];
  expect(
    rules && existsSync(join(folder, 'android/app/src/main/res/xml', `${rules}.xml`)),
    'Android: the rules for moving to another phone are missing',
  );
  const gradle = read('android', 'app', 'build.gradle');
  expect(
    /release \{[^}]*signingConfig signingConfigs\.release/.test(gradle),
    "Android: a release carries the template's key, which Google Play refuses",
  );
  const {client} = JSON.parse(read('android', 'app', 'google-services.json'));
  expect(
    client.every(({api_key}) => isKey(api_key[0]?.current_key)),
    "Android: the key of Google's services has a shape that no push token is given for",
  );

  const codes = {Android: gradle.match(/versionCode (\d+)/)?.[1], iOS: textOf('CFBundleVersion')};
  // The update check takes the store's code for a version: 1 is older than 8.4.6, and 80406 newer.
  for (const [system, code] of Object.entries(codes))
    expect(Number(code) > Number.parseInt(version, 10), `${system}: with the version code ${code}, no update would ever be offered`);
  for (const [setting, address] of Object.entries(settings))
    if (setting.startsWith('REALTIME_'))
      expect(new URL(address, 'http://localhost').pathname === '/', `${setting} holds a path, which ends the application at its start`);
  return faults;
};
