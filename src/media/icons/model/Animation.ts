/** The repeated movement of a part of a drawing. */
export type Movement = { seconds?: number } & (
  | { /** It turns around a point. */ turns: [x: number, y: number] }
  | { /** It moves by so much, appears on the way and is gone at the end. */ drifts: [x: number, y: number] }
  | { /** It swings to both sides, as if hung on a point. */ swings: [x: number, y: number] }
  | { /** It brightens and dims. */ glows: true }
  | { /** It grows around a point so many times, and fades meanwhile. */ spreads: [x: number, y: number]; to: number }
);

export interface AnimatedPart {
  paths: string[];
  color: string;
  lineWidth?: number;
  /** Whether the part is an area instead of lines. */
  isFilled?: boolean;
  movement?: Movement;
}

export interface Animation {
  size: [width: number, height: number];
  /** From front to back. All moving parts have the same duration. */
  parts: AnimatedPart[];
}
