import { area, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const stroke = (color: string, ...shapes: string[]) => ({ ...lines(color, ...shapes), lineWidth: 9 });

/** The logo: a K whose arms are radio waves, with a status light. */
const mark = [
  stroke('#0A648B', 'M15 12v40'),
  stroke('#28ABE3', 'M45 12c-11 4-23.5 13-23.5 20S34 48 45 52'),
  area('#FFC400', ring(44, 32, 5.5)),
];

export const logo = iconFamily(
  {},
  {
    LogoMark: { size: [56, 64], viewBox: true, layers: mark },
    Logo: {
      size: [142, 64],
      viewBox: true,
      layers: [...mark, stroke('#0A648B', 'M64 26v14.5a11.5 11.5 0 0 0 23 0V26M102 26l13 26 13-26')],
    },
  },
);
