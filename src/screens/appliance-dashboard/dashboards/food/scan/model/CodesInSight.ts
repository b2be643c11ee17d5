/** With a shaky hand a code is lost for a moment; fetching the next product takes longer than this. */
const TICKS_UNTIL_GONE = 6;
export const TICK_MS = 500;

/**
 * A camera reports the same code many times a second; this class detects when it's a new product. It counts ticks
 * instead of using timestamps, so that a blocked thread or a page on top of the camera doesn't make a code seem gone.
 */
export class CodesInSight {
  private readonly ticksLeft = new Map<string, number>();

  /** Registers a reading. Returns true if the code wasn't in sight before. */
  see(code: string) {
    const isNew = !this.ticksLeft.has(code);
    this.ticksLeft.set(code, TICKS_UNTIL_GONE);
    return isNew;
  }

  tick() {
    for (const [code, left] of this.ticksLeft) {
      if (left > 1) this.ticksLeft.set(code, left - 1);
      else this.ticksLeft.delete(code);
    }
  }
}
