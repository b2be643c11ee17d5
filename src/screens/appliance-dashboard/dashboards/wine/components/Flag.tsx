import { memo } from 'react';
import { flags } from '@/generated/flags';
import { Path, Svg } from '@/media/icons/Svg';

interface FlagProps {
  /** An ISO 3166 code, upper or lower case. */
  country: string | undefined;
  width?: number;
}

/** The flag of a wine-producing country. Nothing is rendered for others, as the country's name is always shown too. */
export const Flag = memo(({ country, width = 14 }: FlagProps) => {
  const flag = country && flags[country.toLowerCase()];
  return flag ? (
    <Svg width={width} height={(width * 2) / 3} viewBox={flag.viewBox} aria-hidden>
      {flag.paths.map(([fill, outline]) => (
        <Path key={outline} fill={fill} d={outline} />
      ))}
    </Svg>
  ) : null;
});
