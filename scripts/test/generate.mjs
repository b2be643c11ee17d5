/** Vitest's global setup: the generated sources are up to date before any test reads them. */
export async function setup() {
  await import('../generate.mjs');
}
