/** A global setup that updates the generated sources before the tests start. */
export async function setup() {
  await import('../generate.mjs');
}
