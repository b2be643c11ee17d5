/** A browser takes the lock away from a hidden page, so it's asked for again whenever the page is back. */
export function keepAwake(): () => void {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  const hold = () => {
    if (!document.hidden && 'wakeLock' in navigator) lock = navigator.wakeLock.request().catch(() => undefined);
  };
  hold();
  document.addEventListener('visibilitychange', hold);
  return () => {
    document.removeEventListener('visibilitychange', hold);
    void lock?.then((held) => held?.release()).catch(() => {});
  };
}
