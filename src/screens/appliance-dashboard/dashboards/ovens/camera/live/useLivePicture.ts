import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Image } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { appState } from '@/platform/app-state/appState';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

const { actions, selectors } = ovenCameraSlice;

const LONGEST_SILENCE_MS = 12_000;

interface Look {
  picture?: ReturnType<typeof selectors.getCewImage>;
  isSilent?: boolean;
}

/** Reset at the start, as the last picture may be hours old. */
const NOTHING_YET: Look = {};

/** Requests pictures from the camera while the page is focused, and returns the latest one that can be shown. */
export function useLivePicture() {
  const dispatch = useAppDispatch();
  const reach = useReach();
  const isInFront = useSyncExternalStore(appState.subscribe, appState.isActive);
  const isOutOfReach = reach === 'OFFLINE' || reach === 'STALE';
  const isWatched = useIsFocused() && isInFront && !isOutOfReach;
  // The request is sent by MQTT, and is lost while that is disconnected.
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
  // Keeps the previous picture until the next one is loaded, to avoid flickering.
  useEffect(() => {
    if (!announced) return;
    const isLoaded = packagedName(announced.url) ? Promise.resolve() : Image.prefetch(announced.url);
    isLoaded.then(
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
    /** The reason why there are no pictures. */
    trouble: isOutOfReach ? reach : isSilent ? ('SILENT' as const) : undefined,
    retry() {
      setLook(NOTHING_YET);
      setAttempt(attempt + 1);
    },
  };
}
