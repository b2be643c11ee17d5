/*
 * Draws four corner angles from a path that is built once, when the module loads.
 */
import { Path, Svg } from '@/media/icons/Svg';
import type { SvgProps } from '@/media/icons/model/IconData';
import { cornerMarks } from './model/cornerMarks';

/**
 * The size has to match the view box. An inset of 2 is half the line's width, so the line isn't
 * cut off at the edge.
 */
const marks = cornerMarks({ width: 242, height: 242, inset: 2, leg: 40, radius: 8 });

/** The frame for a QR code. */
export const QrCodeMaskNew = (props: SvgProps) => (
  <Svg width={123} height={123} viewBox="0 0 242 242" {...props}>
    <Path d={marks} fill="none" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
  </Svg>
);
