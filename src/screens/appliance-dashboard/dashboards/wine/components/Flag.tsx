import { memo } from 'react';
import { flags } from '@/generated/flags';
import { Path, Svg } from '@/media/icons/Svg';

interface FlagProps {
  /** ISO 3166, in any case. */
  country: string | undefined;
  width?: number;
}

/** The flag of a country that makes wine. Of another one nothing is drawn: its name stands beside. */
export const Flag = memo(({ country = '', width = 14 }: FlagProps) => {
  const flag = flags[country.toLowerCase()];
  return flag ? (
    <Svg width={width} height={(width * 2) / 3} viewBox={flag.viewBox} aria-hidden>
      {flag.paths.map(([fill, outline]) => (
        <Path key={outline} fill={fill} d={outline} />
      ))}
    </Svg>
  ) : null;
});
