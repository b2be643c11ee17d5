import { useVideoPlayer, VideoView, type VideoViewProps } from 'expo-video';
import { useEffect, useEffectEvent, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { packagedFilms } from './packagedFilms';
import type { VideoProps } from './types';

// The library's web types expect another player type than its own hook returns.
const PlayerView = VideoView as ComponentType<VideoViewProps>;

export function Player({ address, title, playsAtOnce = false, onFailure }: VideoProps) {
  const player = useVideoPlayer(packagedFilms[address] ?? address);
  const fail = useEffectEvent(() => onFailure?.());

  // Not in the player's set-up function: in a browser the player can't play before its view is mounted.
  useEffect(() => {
    const listening = player.addListener('statusChange', ({ status }) => status === 'error' && fail());
    if (playsAtOnce) player.play();
    return () => listening.remove();
  }, [player, playsAtOnce]);

  return <PlayerView player={player} accessibilityLabel={title} nativeControls playsInline style={styles.player} />;
}

const styles = StyleSheet.create({ player: { width: '100%', height: '100%' } });
