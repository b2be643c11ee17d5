import { Defs, FeColorMatrix, Filter, Image, Svg } from 'react-native-svg';
import { CapturedView } from './CapturedView';
import { lineOf } from './tone';
import type { TonedPictureProps } from './types';

/** A picture that fills its frame, with adjusted brightness and contrast. It can be captured as it's shown. */
export function TonedPicture({ uri, tone, ref }: TonedPictureProps) {
  const { slope, shift } = lineOf(tone);
  const row = (place: number) => [0, 1, 2, 3].map((each) => (each === place ? slope : 0)).concat(shift);
  return (
    <CapturedView ref={ref}>
      <Svg width="100%" height="100%">
        <Defs>
          <Filter id="tone">
            <FeColorMatrix type="matrix" values={[...row(0), ...row(1), ...row(2), 0, 0, 0, 1, 0]} />
          </Filter>
        </Defs>
        <Image href={{ uri }} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" filter="url(#tone)" />
      </Svg>
    </CapturedView>
  );
}
