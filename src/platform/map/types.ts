import type { Position } from '../location/types';

export interface MapMarker {
  id: string;
  /** Read out for it. */
  title: string;
  coordinate: Position;
  width: number;
  height: number;
  color: string;
}

export interface PlacesMapProps {
  /** Where the person is. The map opens on it and on the markers. */
  center: Position;
  markers: readonly MapMarker[];
  onPressMarker: (id: string) => void;
  /** Points at the foot that something else covers. */
  coveredBelow?: number;
}

/** A pin in a box of 24 units, with its tip at the middle of the foot. */
export const PIN =
  'M12 23.5S3.5 15.5 3.5 9.2a8.5 8.5 0 0 1 17 0c0 6.3-8.5 14.3-8.5 14.3zM12 6a3.2 3.2 0 1 0 0 6.4A3.2 3.2 0 0 0 12 6z';

export const MARGIN = 48;
