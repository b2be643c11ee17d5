import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from '../web-page/types';
import type { VideoProps } from './types';

const loadPlayer = () => import('./Player');

/**
 * A video with the system's controls, as wide as its container. The player's library is loaded with the first video.
 */
export function Video(props: VideoProps) {
  const [library, setLibrary] = useState<typeof import('./Player')>();
  const fail = useEffectEvent(() => props.onFailure?.());
  const isPlayable = isWebAddress(props.address) || props.address.startsWith('films/');

  useEffect(() => {
    if (isPlayable) loadPlayer().then(setLibrary, () => fail());
    else fail();
  }, [isPlayable]);

  return <View style={styles.screen}>{library && isPlayable && <library.Player {...props} />}</View>;
}

const styles = StyleSheet.create({
  screen: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden', backgroundColor: 'black' },
});
