export interface VideoProps {
  /** http or https. */
  address: string;
  /** For screen readers: the name of the whole player. */
  title: string;
  /** Autoplay, for a player that was opened by a press. */
  playsAtOnce?: boolean;
  /** The file couldn't be loaded or played. */
  onFailure?: () => void;
}
