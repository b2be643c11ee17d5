// Builds the native app and runs it on a phone, emulator or simulator, with the local cloud on this machine.
import { spawn, spawnSync } from 'node:child_process';
import { startCloud } from './cloud.mjs';
import './generate.mjs';

const CLOUD_PORT = 4010;
const platform = process.argv[2];

const isThere = (command) => !spawnSync(command, ['--version'], { stdio: 'ignore' }).error;
const needed = { ios: ['xcodebuild', 'Xcode, on a Mac'], android: ['adb', 'Android Studio, with adb on the PATH'] };
const [tool, where] = needed[platform];
if (!isThere(tool)) {
  console.error(`To build for ${platform}, install ${where}. In a browser the app runs without it: npm start`);
  process.exit(1);
}

const { email, password } = await startCloud({ port: CLOUD_PORT, onLine: console.log });
console.log(`Sign in as ${email} with the password ${password}`);
// An Android phone needs this machine's network address for the cloud. A simulator can use localhost.
if (platform === 'android') {
  spawn('adb', ['wait-for-device', 'reverse', `tcp:${CLOUD_PORT}`, `tcp:${CLOUD_PORT}`], { stdio: 'inherit' });
}
spawn('expo', [`run:${platform}`], { stdio: 'inherit' }).on('exit', (code) => process.exit(code ?? 0));
