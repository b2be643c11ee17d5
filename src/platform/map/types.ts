import type { Position } from '../location/types';

export interface MapMarker {
  id: string;
  /** For screen readers. */
  title: string;
  coordinate: Position;
  width: number;
  height: number;
  color: string;
}

export interface PlacesMapProps {
  /** The person's position. The map initially shows it and all markers. */
  center: Position;
  markers: readonly MapMarker[];
  onPressMarker: (id: string) => void;
  /** The height at the bottom that is covered by another element, in points. */
  coveredBelow?: number;
}

/** The path of a pin in a 24 x 24 box, with its tip at the bottom centre. */
export const PIN =
  'M12 23.5S3.5 15.5 3.5 9.2a8.5 8.5 0 0 1 17 0c0 6.3-8.5 14.3-8.5 14.3zM12 6a3.2 3.2 0 1 0 0 6.4A3.2 3.2 0 0 0 12 6z';

export const MARGIN = 48;
