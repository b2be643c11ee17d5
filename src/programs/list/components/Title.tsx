/*
 * Animates the height of a heading between 50 and 0 as `isVisible` changes. Each change starts a
 * new timing from wherever the height stands at that moment, so a fold can be reversed halfway.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { translate } from '@/app/core/translate';

const HEIGHT = 50;
const FOLD_MS = 500;

/** The list's title with the count of its programs. It folds away while the list is scrolled. */
export function Title({ isVisible, programsNumber }: { isVisible: boolean; programsNumber: number }) {
  // The lazy initialiser makes one value for the life of the component; a new one per render would
  // jump back to full height.
  const [height] = useState(() => new Animated.Value(HEIGHT));
  const duration = useReducedMotion() ? 0 : FOLD_MS;

  useEffect(() => {
    const toValue = isVisible ? HEIGHT : 0;
    // The native driver can't animate layout properties such as `height`, so this runs in
    // JavaScript.
    const fold = Animated.timing(height, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: false,
    });
    fold.start();
    return fold.stop;
  }, [height, isVisible, duration]);

  return (
    <Animated.View style={{ justifyContent: 'center', overflow: 'hidden', height }}>
      <Typography variant="title_md" headingLevel={2} numberOfLines={1}>
        {`${translate('WASHING_CMD&CTRL.ALL_PROGRAMS_TAB.CYCLES')} (${programsNumber})`}
      </Typography>
    </Animated.View>
  );
}
