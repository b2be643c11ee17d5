import { PixelRatio, View } from 'react-native';
import { Defs, FeColorMatrix, Filter, Image, Svg } from 'react-native-svg';
import { IS_IOS } from '../platformFlags';
import { CapturedView } from './CapturedView';
import { lineOf } from './tone';
import type { Tone, TonedPictureProps } from './types';

/** iPhones compute filters in linear light, where "twice as bright" is 2 ** 2.2, and a medium grey 0.214. */
const linearLineOf = ({ brightness, contrast }: Tone) => ({
  slope: brightness ** 2.2 * contrast,
  shift: (1 - contrast) * 0.214,
});

/** A picture with adjusted brightness and contrast. It can be captured. */
export function TonedPicture({ uri, tone, size, shown, ref }: TonedPictureProps) {
  const { slope, shift } = IS_IOS ? linearLineOf(tone) : lineOf(tone);
  const row = (place: number) => [0, 1, 2, 3].map((each) => (each === place ? slope : 0)).concat(shift);
  const density = PixelRatio.get();
  // A capture is as sharp as the layout is large, so the picture has its own size there, and is only drawn smaller.
  const whole = size ? { width: size.width / density, height: size.height / density } : shown;
  return (
    <View style={{ ...whole, transformOrigin: 'left top', transform: [{ scale: shown.width / whole.width }] }}>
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
    </View>
  );
}
