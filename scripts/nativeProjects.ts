import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import type {ExpoConfig} from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
} from 'expo/config-plugins';

/** The component that src/app/start.ts registers; the template starts "main". */
const REGISTERED = '"VonteraApp"';

const places = ['root', 'file', 'database', 'sharedpref', 'external', 'device_root', 'device_file', 'device_database', 'device_sharedpref'];
const nothing = places.map(place => `    <exclude domain="${place}" path="." />`).join('\n');
/** From Android 12 on, a move to another phone copies everything that isn't named here, whatever "allowBackup" says. */
const backupRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

/** The screens place everything from left to right themselves, on Arabic phones too, and no backup gets what a member keeps here. */
const application = {
  'android:supportsRtl': 'false',
  'android:allowBackup': 'false',
  'android:dataExtractionRules': '@xml/data_extraction_rules',
};

/**
 * When these change, Android would end the window and open another, which starts the application afresh:
 * whoever folds the phone or connects a keyboard goes on where they were. React Native takes these changes over by itself.
 */
const configChanges = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'grammaticalGender',
  'layoutDirection',
  'locale',
  'navigation',
  'touchscreen',
];

/** Android hides who opens these addresses unless they are named. Such links in a web page would do nothing. */
const linkSchemes = ['mailto', 'tel', 'market'];

/** Google Play refuses a release that carries the template's key. Gradle finds these settings in ~/.gradle/gradle.properties. */
const signing = `release {
            storeFile file(findProperty('HALVIRA_KEYSTORE') ?: 'debug.keystore')
            storePassword findProperty('HALVIRA_KEYSTORE_PASSWORD') ?: 'android'
            keyAlias findProperty('HALVIRA_KEY_ALIAS') ?: 'androiddebugkey'
            keyPassword findProperty('HALVIRA_KEYSTORE_PASSWORD') ?: 'android'
        }`;

/** The same for iOS. React Native reads the direction when it draws first, before any script could change it. */
const atStart = `    RCTI18nUtil.sharedInstance()?.allowRTL(false)
    UIView.appearance().semanticContentAttribute = .forceLeftToRight
    if let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      let store = documents.appendingPathComponent("storage", isDirectory: true)
      try? FileManager.default.createDirectory(at: store, withIntermediateDirectories: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      for var folder in [documents, store] { try? folder.setResourceValues(values) }
    }

`;

const put = (file: {contents: string}, place: string, text: string) => {
  if (!file.contents.includes(place)) throw new Error(`The native template no longer holds ${place}`);
  file.contents = file.contents.replace(place, () => text);
};

const withAndroidProject = (config: ExpoConfig) => {
  const started = withMainActivity(config, project => {
    put(project.modResults, '"main"', REGISTERED);
    return project;
  });
  const declared = withAndroidManifest(started, project => {
    const {$: attributes} = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // Libraries may say otherwise, and the build would stop at that.
    Object.assign(attributes, application, {'tools:replace': Object.keys(application).join()});
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity['android:configChanges'] = [activity['android:configChanges'], ...configChanges].join('|');
    const action = [{$: {'android:name': 'android.intent.action.VIEW'}}];
    const links = linkSchemes.map(scheme => ({action, data: [{$: {'android:scheme': scheme}}]}));
    project.modResults.manifest.queries[0]?.intent?.push(...links);
    return project;
  });
  const signed = withAppBuildGradle(declared, project => {
    put(project.modResults, 'signingConfigs {', `signingConfigs {\n        ${signing}`);
    const release = 'signed-apk-android.\n            signingConfig signingConfigs.';
    put(project.modResults, `${release}debug`, `${release}release`);
    return project;
  });
  return withDangerousMod(signed, [
    'android',
    project => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, {recursive: true});
      writeFileSync(join(folder, 'data_extraction_rules.xml'), backupRules);
      return project;
    },
  ]);
};

const withIOSProject = (config: ExpoConfig) =>
  withAppDelegate(config, project => {
    const provider = 'ExpoReactNativeFactoryProvider {';
    put(project.modResults, provider, `${provider}\n  let reactNativeFactoryModuleName = ${REGISTERED}`);
    const start = '    let delegate = ReactNativeDelegate()';
    put(project.modResults, start, atStart + start);
    return project;
  });

/** What no setting of Expo's changes in the projects that it writes. */
export const withNativeProjects = (config: ExpoConfig) => withIOSProject(withAndroidProject(config));
