import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

/** A thermometer icon with two marks. */
export const GuidedCookProbeSvg = (props: ComponentProps<typeof Svg>) => (
  <Svg width={40} height={41} viewBox="0 0 40 41" fill="none" {...props}>
    <Path
      d="M14 23.5V9.5a4 4 0 0 1 8 0v14a7 7 0 1 1-8 0zM18 16v13M27 11h5M27 17h5"
      stroke="#313131"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
