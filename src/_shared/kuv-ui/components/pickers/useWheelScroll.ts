import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { turningWheels } from '@/_shared/design-system/components/taps/turningWheels';
import { calcAndSetNewPositionItem } from './calcAndSetNewPositionItem';
import { listenInBrowser } from './listenInBrowser';
import type { WheelItem } from './model/WheelItem';
import type { WheelMotion } from './model/WheelMotion';

interface WheelScrollOptions<Value> {
  data: readonly WheelItem<Value>[];
  /** The index that the wheel shows when it isn't being scrolled. */
  index: number;
  rowHeight: number;
  onRest: (value: Value) => void;
}

/** How many rows the wheel turns before further rows are rendered. */
const STRIDE = 5;

/** Turns a scroll view into a wheel. Scrolling is native; the script is only notified where it has stopped. */
export function useWheelScroll<Value>({ data, index, rowHeight, onRest }: WheelScrollOptions<Value>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const motion = useRef<WheelMotion>({ isDragged: false, isFlung: false, isGuided: false });
  const target = useRef(-1);
  const offset = useSharedValue(index * rowHeight);
  const drawnAround = useSharedValue(index);
  const [middle, setMiddle] = useState(index);
  const [rests, setRests] = useState(0);

  // In a ref, since browsers report a layout late, to the handler of an earlier render: the index may have changed
  // since.
  const place = useRef(index * rowHeight);
  useLayoutEffect(() => {
    place.current = index * rowHeight;
  }, [index, rowHeight]);

  /** Scrolls without animation: hidden wheels lose their scroll position. */
  const jump = () => {
    if (!motion.current.isDragged) scroller.current?.scrollTo({ y: place.current, animated: false });
  };
  const scrollTo = (y: number) => {
    const isBoundElsewhere = motion.current.isGuided && target.current !== y;
    if (Math.abs(offset.get() - y) < 1 && !isBoundElsewhere) return false;
    motion.current.isDragged = false;
    motion.current.isGuided = true;
    target.current = y;
    scroller.current?.scrollTo({ y, animated: true });
    return true;
  };
  const turnTo = (y: number) => {
    if (scrollTo(y)) turningWheels.begin(motion);
  };

  const begin = (cause: 'isDragged' | 'isFlung') => {
    turningWheels.begin(motion);
    motion.current[cause] = true;
    if (cause === 'isDragged') motion.current.isGuided = false;
  };
  const end = (cause: 'isDragged' | 'isFlung', y: number) => {
    motion.current[cause] = false;
    if (Math.abs(y - target.current) < 1) motion.current.isGuided = false;
    calcAndSetNewPositionItem({
      offset: y,
      rowHeight,
      data,
      motion: motion.current,
      scrollTo,
      report: (_, value) => {
        onRest(value);
        // Renders again, so that the wheel moves back if the parent doesn't accept the value.
        setRests((count) => count + 1);
        turningWheels.end(motion);
      },
    });
  };

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      offset.set(contentOffset.y);
      const near = Math.round(contentOffset.y / rowHeight);
      if (Math.abs(near - drawnAround.get()) < STRIDE) return;
      drawnAround.set(near);
      scheduleOnRN(setMiddle, near);
    },
    onBeginDrag: () => {
      scheduleOnRN(begin, 'isDragged');
    },
    onEndDrag: ({ contentOffset }) => {
      scheduleOnRN(end, 'isDragged', contentOffset.y);
    },
    onMomentumBegin: () => {
      scheduleOnRN(begin, 'isFlung');
    },
    onMomentumEnd: ({ contentOffset }) => {
      scheduleOnRN(end, 'isFlung', contentOffset.y);
    },
  });

  const beginInBrowser = useEffectEvent(() => begin('isDragged'));
  const endInBrowser = useEffectEvent((y: number) => end('isDragged', y));
  const jumpAtFirst = useEffectEvent(jump);
  useLayoutEffect(() => {
    jumpAtFirst();
    return listenInBrowser(scroller.current, rowHeight, {
      onBegin: () => beginInBrowser(),
      onEnd: (y) => endInBrowser(y),
    });
  }, [rowHeight]);

  const turnToPlace = useEffectEvent(() => {
    if (!motion.current.isDragged) scrollTo(index * rowHeight);
  });
  useEffect(() => turnToPlace(), [index, rowHeight, rests]);

  useEffect(() => () => turningWheels.end(motion), []);

  return { scroller, offset, onScroll, middle, turnTo, jump };
}
