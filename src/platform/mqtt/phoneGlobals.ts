import { Buffer } from 'buffer';
import process from 'process';
import { setupURLPolyfill } from 'react-native-url-polyfill';

/** Browser APIs that the MQTT library needs and that phones don't have. */
setupURLPolyfill();
globalThis.Buffer ??= Buffer;
globalThis.process = { ...process, ...globalThis.process };
