import { Buffer } from 'buffer';
import process from 'process';
import { setupURLPolyfill } from 'react-native-url-polyfill';

/** What the MQTT library expects of a browser and a phone lacks. */
setupURLPolyfill();
globalThis.Buffer ??= Buffer;
globalThis.process = { ...process, ...globalThis.process };
