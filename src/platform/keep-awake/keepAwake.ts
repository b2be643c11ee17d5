import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let holds = 0;
/** Without a window Android lets go of nothing, and what's left then makes later calls do nothing. */
const left = new Set<string>();

const letGo = (tag: string) =>
  deactivateKeepAwake(tag).then(
    () => left.delete(tag),
    () => left.add(tag),
  );

async function hold(tag: string) {
  for (const former of left) await letGo(former);
  await activateKeepAwakeAsync(tag);
}

/** Keeps the screen on until the returned function is called. If the phone refuses, it dims as usual. */
export function keepAwake(): () => void {
  const tag = `kuv-${(holds += 1)}`;
  const held = hold(tag);
  held.catch(() => {});
  return () => void held.then(() => letGo(tag)).catch(() => {});
}
