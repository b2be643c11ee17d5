// Makes the projects for Android and iOS from app.json, in a temporary folder, and compares what they ask of a phone with
// this table. The stores ask for reasons and declarations for most of it: README.md, "On a phone".
import { execFile } from 'node:child_process';
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { isDeepStrictEqual, promisify } from 'node:util';

/**
 * The keys have to be the same as those that `readProjects` returns, since the comparison looks
 * them up by name. Lists are compared in order, so a new entry belongs where the sorting in the
 * code puts it, or where it stands in the file that is read. A name that is found but missing here
 * isn't compared.
 */
const expected = {
  'Android permissions': [
    'ACCESS_BACKGROUND_LOCATION',
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CAMERA',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_CONNECTED_DEVICE',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_VISUAL_USER_SELECTED',
    'RECEIVE_BOOT_COMPLETED',
    'SCHEDULE_EXACT_ALARM',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
  ],
  'Android permissions that libraries must not add': ['ACTIVITY_RECOGNITION', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'],
  'Android permissions in the manifests of libraries': [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'ACTIVITY_RECOGNITION',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CAMERA',
    'CHANGE_NETWORK_STATE',
    'CHANGE_WIFI_STATE',
    'FOREGROUND_SERVICE',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_VISUAL_USER_SELECTED',
    'RECEIVE_BOOT_COMPLETED',
    'WRITE_EXTERNAL_STORAGE',
  ],
  'Android services': { 'com.asterinet.react.bgactions.RNBackgroundActionsTask': 'connectedDevice' },
  'iOS background modes': ['bluetooth-central', 'fetch'],
  'iOS texts for permissions': [
    'NSBluetoothAlwaysUsageDescription',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocalNetworkUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSLocationAlwaysUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMotionUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ],
  'iOS capabilities': [
    'aps-environment',
    'com.apple.developer.associated-domains',
    'com.apple.developer.networking.HotspotConfiguration',
    'com.apple.developer.networking.wifi-info',
  ],
  'iOS uses encryption that has to be declared': false,
  'Build numbers': ['7', '7'],
  // Android's, and Apple's.
  'Hosts whose links open the app': ['links.example', 'links.example'],
  'Android icon of notifications': '@drawable/notification_icon',
  // `AVAILABLE_CHANNEL_ID.KUV`. Android's settings switch it off by this name.
  'Android channel of push messages': 'kuv',
  'Android keeps the window at a new size, and with a new keyboard or remote control': [
    'keyboard',
    'keyboardHidden',
    'fontScale',
    'density',
    'fontWeightAdjustment',
    'navigation',
  ],
  'Android phones and tablets may lack': ['camera', 'camera.autofocus', 'screen.portrait'],
  'One SDK for all Android libraries': true,
  'Android key-value storage in MB': '50',
  'Memory for building Android’s release': ['org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m'],
  'Android folders whose files other apps may get': ['files-path', 'cache-path'],
  // The link and the push message are read from the window's intent, each time that it's made.
  'What Android does with links and messages, in turn': [
    'setIntent(intent)',
    'super.onNewIntent',
    'intent.data = null',
    'intent.removeExtra("google.message_id")',
    'super.onCreate',
  ],
};

/**
 * The Android project is generated in here, so the working tree gets no `android` folder from this
 * check.
 */
const folder = mkdtempSync(join(tmpdir(), 'kuv-phones-'));
/**
 * Relative to the current folder, which therefore has to be the root of the repository. They keep
 * their relative paths in the copy, so that the configuration finds them there.
 */
const files = [
  'app.json',
  'app.config.ts',
  'package.json',
  'src/media/icons/logo',
  'src/platform/permissions/questions',
];
/**
 * Keeps the Expo commands from asking questions and from using the network.
 */
const quietly = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
/**
 * Fixed input for values that the table repeats: build number 7 has to come out as `['7', '7']`,
 * and the link's host as `links.example` on both platforms. Change them together with the table.
 */
const chosen = {
  EXPO_PUBLIC_KUV_ENV: 'dev',
  EXPO_PUBLIC_LINK_URL: 'https://links.example',
  KUV_BUILD_NUMBER: '7',
  KUV_GOOGLE_SERVICES: '',
};
/**
 * The later spreads win, so variables of the same name in somebody's shell don't alter the result.
 */
const env = { ...process.env, ...quietly, ...chosen };
/**
 * Splits its arguments at spaces, so none of them may contain one. The path of the command is
 * relative to `folder`, which works once `node_modules` is linked there. A failing command
 * rejects, which ends the check.
 */
const expo = (args) =>
  promisify(execFile)(process.execPath, ['node_modules/expo/bin/cli', ...args.split(' ')], {
    cwd: folder,
    env,
    maxBuffer: 2 ** 24,
  });

/**
 * Reads the installed packages in the current folder, with and without a scope, rather than the
 * generated project. A library that is added or updated can therefore change this list without any
 * change to app.json.
 */
function permissionsOfLibraries() {
  const manifests = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml');
  // `[^>]*` also spans line breaks and other attributes before the name. An element with
  // `android:name="android.permission.CAMERA"` gives `CAMERA`; a permission with another prefix
  // isn't matched. `matchAll` needs the `g` flag and throws without it.
  const asked = /<uses-permission[^>]*"android\.permission\.(\w+)"/g;
  const names = manifests.flatMap((file) => [...readFileSync(file, 'utf8').matchAll(asked)].map(([, name]) => name));
  // Several libraries ask for the same permission, so duplicates go. The fixed locale keeps the
  // order independent of the machine's language.
  return [...new Set(names)].toSorted((a, b) => a.localeCompare(b, 'en'));
}

/**
 * Gets what iOS is asked from the evaluated configuration alone, and what Android is asked from
 * that and from the generated files. The order counts: the copies and the link have to exist
 * before the first command, and `prebuild` has to finish before `project` reads a file.
 */
async function readProjects() {
  for (const file of files) cpSync(file, join(folder, file), { recursive: true });
  // On Windows a junction needs no administrator's rights, but an absolute target. Other systems
  // ignore the type.
  symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'), 'junction');
  const { stdout } = await expo('config --type introspect --json');
  await expo('prebuild --no-install --platform android');
  const { ios, _internal } = JSON.parse(stdout);
  // The manifest as parsed XML: each kind of element is a list, and an element's attributes are
  // under `$`.
  const { manifest } = _internal.modResults.android.manifest;
  const permissions = manifest['uses-permission'].map(({ $ }) => $);
  // Splits the permissions by their `tools:node` attribute. One marked `remove`, such as
  // `RECORD_AUDIO` in the table, tells Gradle to drop it even if a library asks for it, so it
  // comes with `named(true)`; one without the attribute comes with `named(false)`. Names with
  // another prefix than `android.permission.` stay whole.
  const named = (isRemoved) =>
    permissions
      .filter((each) => (each['tools:node'] === 'remove') === isRemoved)
      .map((each) => each['android:name'].replace('android.permission.', ''))
      .sort();
  // Throws if the file is missing, so a changed layout of the generated project stops the check
  // instead of passing as an absent value.
  const project = (file) => readFileSync(join(folder, 'android', file), 'utf8');
  const sharedFolders = project('app/src/main/res/xml/share_download_paths.xml');
  const settings = manifest.application.flatMap((each) => each['meta-data']).map(({ $ }) => $);
  // A setting refers to a resource or holds a plain value, and the resource goes first. An unknown
  // name gives undefined, which the comparison then reports as a difference.
  const setting = (name) => {
    const found = settings.find((each) => each['android:name'] === name);
    return found?.['android:resource'] ?? found?.['android:value'];
  };
  // An application element without services lacks the key. The default makes that an empty list,
  // where undefined would make the destructuring after it throw.
  const services = manifest.application.flatMap(({ service = [] }) => service).map(({ $ }) => $);
  return {
    'Android permissions': named(false),
    'Android permissions that libraries must not add': named(true),
    // Gradle adds them to the app's. What its own libraries ask isn't known before it has run.
    'Android permissions in the manifests of libraries': permissionsOfLibraries(),
    'Android services': Object.fromEntries(
      services.map((each) => [each['android:name'], each['android:foregroundServiceType']]),
    ),
    'iOS background modes': ios.infoPlist.UIBackgroundModes.toSorted(),
    'iOS texts for permissions': Object.keys(ios.infoPlist)
      .filter((key) => key.endsWith('UsageDescription'))
      .sort(),
    'iOS capabilities': Object.keys(ios.entitlements).sort(),
    'iOS uses encryption that has to be declared': ios.infoPlist.ITSAppUsesNonExemptEncryption,
    'Build numbers': [ios.infoPlist.CFBundleVersion, /versionCode (\d+)/.exec(project('app/build.gradle'))?.[1]],
    'Hosts whose links open the app': [
      /android:scheme="https" android:host="([^"]*)"/.exec(project('app/src/main/AndroidManifest.xml'))?.[1],
      ios.entitlements['com.apple.developer.associated-domains'][0].replace('applinks:', ''),
    ],
    'Android icon of notifications': setting('expo.modules.notifications.default_notification_icon'),
    'Android channel of push messages': setting('com.google.firebase.messaging.default_notification_channel_id'),
    'Android keeps the window at a new size, and with a new keyboard or remote control': /configChanges="(.*?)"/
      .exec(project('app/src/main/AndroidManifest.xml'))?.[1]
      .split('|')
      .filter((change) => /^(keyboard|font|density|navigation)/.test(change)),
    'Android phones and tablets may lack': (manifest['uses-feature'] ?? [])
      .filter(({ $ }) => $['android:required'] === 'false')
      .map(({ $ }) => $['android:name'].replace('android.hardware.', '')),
    'One SDK for all Android libraries': /compileSdk = rootProject/.test(project('build.gradle')),
    'Android key-value storage in MB': /^AsyncStorage_db_size_in_MB=(.*)$/m.exec(project('gradle.properties'))?.[1],
    'Memory for building Android’s release': project('gradle.properties').match(/^org\.gradle\.jvmargs=.*$/gm),
    'Android folders whose files other apps may get': sharedFolders.match(/[a-z]+-path/g),
    'What Android does with links and messages, in turn': project(
      'app/src/main/java/app/kuv/mobile/MainActivity.kt',
    ).match(/setIntent\(intent\)|intent\.data = null|intent\.removeExtra\(.*?\)|super\.on(NewIntent|Create)/g),
  };
}

// An error in `readProjects` isn't caught here: the folder is removed, and then the error ends the
// process as a failure.
try {
  const found = await readProjects();
  for (const [name, wanted] of Object.entries(expected)) {
    // Strict about types and order: `'7'` differs from `7`, and the same permissions in another
    // order count as a difference.
    if (isDeepStrictEqual(found[name], wanted)) continue;
    console.log(`${name}\n  expected ${JSON.stringify(wanted)}\n  found    ${JSON.stringify(found[name])}`);
    // Sets the code without exiting, so that the remaining differences are printed too and the
    // folder is still removed.
    process.exitCode = 1;
  }
} finally {
  // `node_modules` in there is a link. Removing the folder deletes the link and leaves the
  // packages it points to.
  rmSync(folder, { recursive: true, force: true });
}
