/*
 * Draws four corner angles for an upright frame from a path that is built once, when the module
 * loads.
 */
import { Path, Svg } from '@/media/icons/Svg';
import type { SvgProps } from '@/media/icons/model/IconData';
import { cornerMarks } from './model/cornerMarks';

/**
 * Must match the view box. The inset is half the line's width of 5, which keeps the line inside.
 */
const marks = cornerMarks({ width: 254, height: 381, inset: 2.5, leg: 48.5, radius: 12 });

/** The frame for a receipt. */
export const ViewfinderOverlay = (props: SvgProps) => (
  <Svg width={254} height={381} viewBox="0 0 254 381" {...props}>
    <Path d={marks} fill="none" stroke="#FFFFFF" strokeWidth={5} />
  </Svg>
);
