import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let holds = 0;

/** Keeps the screen on until the returned function is called. If the phone refuses, it dims as usual. */
export function keepAwake(): () => void {
  const tag = `kuv-${(holds += 1)}`;
  const held = activateKeepAwakeAsync(tag);
  held.catch(() => {});
  return () => void held.then(() => deactivateKeepAwake(tag)).catch(() => {});
}
