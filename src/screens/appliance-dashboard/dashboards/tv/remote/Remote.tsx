/*
 * Draws the remote control of one television and turns its keys into commands. `tvKeys` makes a
 * name and value for a key, and `press` dispatches them for this `macAddress`. The number and
 * search keys open a drawer instead, whose input takes the same path once it's submitted. The
 * obstacle is passed to the rows, the app keys, the main commands and the drawer alike.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { NamedValue } from '@/appliances/model/Appliance';
import { tvKeys, type TvMenuKey } from '@/appliances/model/tvKeys';
import { BackTv, HamburgerMenu, Mute, TvHome, TvLetters, TvNumbers, TvSource } from '@/generated/icons/tv';
import { ink } from '@/media/appliances/model/palette';
import { pressTvKey } from '../pressTvKey';
import { KeyRow } from './KeyRow';
import { TvAppKeys } from './TvAppKeys';
import { TvInputDrawer, type TvDrawerInputType } from './TvInputDrawer';
import { TvMainCommands } from './TvMainCommands';

/**
 * A window counts as small if either side is below its limit: 360 by 640 does, 360 by 700 doesn't.
 */
const SMALL = { width: 360, height: 700 };

interface RemoteProps {
  macAddress: string;
  /** The reason why the TV can't be controlled now. */
  obstacle?: string;
}

/** The remote control, as it lies in a hand. */
export function Remote({ macAddress, obstacle }: RemoteProps) {
  const dispatch = useAppDispatch();
  const isMuted = useParameter('muteStatus', macAddress) === '1';
  const { width, height } = useWindowDimensions();
  // Undefined means that the drawer is closed. Otherwise it says which kind of input is asked for.
  const [input, setInput] = useState<TvDrawerInputType>();
  const press = (key: NamedValue) => dispatch(pressTvKey(macAddress, key));

  const look = { obstacle, isSmallScreen: width < SMALL.width || height < SMALL.height };
  // "HOME" gives the label of "TV.KEY.HOME" and the `testID` "tv-HOME".
  const named = (name: string) => ({ label: translate(`TV.KEY.${name}`), testID: `tv-${name}` });
  // One name selects both the label and the command, so the two can't drift apart.
  const menuKey = (name: TvMenuKey) => ({ ...named(name), onPress: () => press(tvKeys.menu(name)) });
  // The key's name and the kind of input are separate, as "NUMBERS" opens the input for "CHANNEL".
  const opening = (name: string, opened: TvDrawerInputType) => ({
    ...named(name),
    actsOnRelease: true,
    onPress: () => setInput(opened),
  });

  // The mute key is lit by what the television reports, and not while an obstacle is present, when
  // that report may be outdated.
  return (
    <View style={styles.body}>
      <KeyRow
        {...look}
        keys={[
          { ...named('HOME'), icon: TvHome, onPress: () => press(tvKeys.app('HOME')) },
          { ...menuKey('SOURCE'), icon: TvSource },
          { ...opening('NUMBERS', 'CHANNEL'), icon: TvNumbers },
        ]}
      />
      <TvAppKeys macAddress={macAddress} obstacle={obstacle} onAppPress={(app) => press(tvKeys.app(app))} />
      <TvMainCommands
        {...look}
        onVolumePress={(step) => press(tvKeys.volume(step))}
        onChannelPress={(step) => press(tvKeys.channelStep(step))}
        onDPadPress={(command) => press(tvKeys.pad(command))}
      />
      <KeyRow
        {...look}
        keys={[
          { ...menuKey('MUTE'), icon: Mute, isLit: isMuted && !obstacle },
          { ...menuKey('MENU'), icon: HamburgerMenu },
          { ...menuKey('BACK'), icon: BackTv },
          { ...opening('SEARCH', 'SEARCH'), icon: TvLetters },
        ]}
      />
      <TvInputDrawer
        input={input}
        obstacle={obstacle}
        onSubmit={(kind, typed) => press(kind === 'SEARCH' ? tvKeys.search(typed) : tvKeys.channel(typed))}
        onClose={() => setInput(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 358,
    gap: 18,
    padding: 20,
    borderRadius: 40,
    borderWidth: 2,
    borderColor: ink,
    backgroundColor: colors.solidWhite,
  },
});
