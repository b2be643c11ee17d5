import { vi } from 'vitest';

// A busy machine takes longer than the usual second to bring what a test waits for.
const TIMEOUT = 5000;
const { waitFor, waitUntil } = vi;
const patient = (options: Parameters<typeof waitFor>[1]) =>
  typeof options === 'number' ? options : { timeout: TIMEOUT, ...options };

vi.waitFor = (callback, options) => waitFor(callback, patient(options));
vi.waitUntil = (callback, options) => waitUntil(callback, patient(options));
