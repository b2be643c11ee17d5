import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Image } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appState } from '@/platform/app-state/appState';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

const { actions, selectors } = ovenCameraSlice;

const LONGEST_SILENCE_MS = 12_000;

interface Look {
  picture?: ReturnType<typeof selectors.getCewImage>;
  isSilent?: boolean;
}

/** Each look begins with it: the picture of a former one may be hours old. */
const NOTHING_YET: Look = {};

/** Has the camera send pictures while the page is in sight, and gives the latest that can be shown. */
export function useLivePicture() {
  const dispatch = useAppDispatch();
  const reach = useReach();
  const isInFront = useSyncExternalStore(appState.subscribe, appState.isActive);
  const isOutOfReach = reach === 'OFFLINE' || reach === 'STALE';
  const isWatched = useIsFocused() && isInFront && !isOutOfReach;
  // The request goes over the live connection, and is lost without one.
  const isConnected = useAppSelector(liveSlice.selectors.isLive);
  const announced = useAppSelector(selectors.getCewImage);
  const [{ picture, isSilent }, setLook] = useState(NOTHING_YET);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isWatched || !isConnected) return undefined;
    dispatch(actions.watchCamera(true));
    return () => {
      dispatch(actions.watchCamera(false));
      setLook(NOTHING_YET);
    };
  }, [dispatch, isWatched, isConnected, attempt]);

  const show = useEffectEvent((next: NonNullable<typeof announced>) => {
    if (isWatched && next.receivedAt >= (picture?.receivedAt ?? 0)) setLook({ picture: next });
  });
  // The former picture stays until the next one is there, or the page would flicker.
  useEffect(() => {
    if (announced)
      Image.prefetch(announced.url).then(
        () => show(announced),
        () => {},
      );
  }, [announced]);

  useEffect(() => {
    if (!isWatched) return undefined;
    const timer = setTimeout(() => setLook({ isSilent: true }), LONGEST_SILENCE_MS);
    return () => clearTimeout(timer);
  }, [isWatched, picture, attempt]);

  return {
    picture,
    /** Why no pictures come. */
    trouble: isOutOfReach ? reach : isSilent ? ('SILENT' as const) : undefined,
    retry() {
      setLook(NOTHING_YET);
      setAttempt(attempt + 1);
    },
  };
}
