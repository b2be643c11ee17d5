/** A hand that shakes loses a code for a moment; one that fetches the next packet, for longer. */
const TICKS_UNTIL_GONE = 6;
export const TICK_MS = 500;

/**
 * A camera reports a code many times a second; this tells when it's a new packet. It counts ticks instead of reading
 * the clock, so that neither a busy phone nor a page above the camera makes a code seem to have left.
 */
export class CodesInSight {
  private readonly ticksLeft = new Map<string, number>();

  /** Notes a reading, and tells whether the code has just come into sight. */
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
