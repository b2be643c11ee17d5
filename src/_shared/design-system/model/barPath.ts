/** The SVG path of a bar between two heights, with rounded top corners. */
export const barPath = (left: number, width: number, top: number, bottom: number, radius: number) =>
  `M${left} ${bottom}V${top + radius}q0 ${-radius} ${radius} ${-radius}h${width - 2 * radius}q${radius} 0 ${radius} ${radius}V${bottom}z`;
