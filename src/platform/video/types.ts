export interface VideoProps {
  /** http or https. */
  address: string;
  /** Read out for the player as a whole. */
  title: string;
  /** Begins without a press on play: for a player that a press has brought up. */
  playsAtOnce?: boolean;
  /** The file hasn't come, or can't be played. */
  onFailure?: () => void;
}
