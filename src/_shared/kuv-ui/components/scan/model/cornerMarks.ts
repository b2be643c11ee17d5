interface Marks {
  width: number;
  height: number;
  /** How far the middle of the line is from the edge. */
  inset: number;
  leg: number;
  radius: number;
}

/** Four angles, one in each corner of a box, as SVG path data. */
export const cornerMarks = ({ width, height, inset, leg, radius }: Marks): string =>
  [
    [1, 1],
    [-1, 1],
    [-1, -1],
    [1, -1],
  ]
    .map(([dx, dy]) => {
      const [x, y] = [dx! > 0 ? inset : width - inset, dy! > 0 ? inset : height - inset];
      const turn = `A${radius} ${radius} 0 0 ${dx === dy ? 1 : 0} ${x + dx! * radius} ${y}`;
      return `M${x} ${y + dy! * leg}V${y + dy! * radius}${turn}H${x + dx! * leg}`;
    })
    .join('');
