/*
 * Shows a key for each listed app and passes the pressed one to `onAppPress`, which leaves the
 * command to the caller. Apart from the moment of touch, the highlight follows the app that the
 * television reports, not the last press.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { TvApp } from '@/appliances/model/tvKeys';
import { RemoteKey } from './RemoteKey';

interface TvAppKeysProps {
  macAddress: string;
  onAppPress: (app: TvApp) => void;
  obstacle?: string;
}

/**
 * `satisfies` checks the names against `TvApp` but keeps their literal types. Their order here is
 * the order on screen.
 */
const apps = ['NETFLIX', 'YOUTUBE', 'PRIME_VIDEO', 'MATRIX'] as const satisfies TvApp[];

/** Buttons that open apps. The current app is highlighted. */
export function TvAppKeys({ macAddress, onAppPress, obstacle }: TvAppKeysProps) {
  // It's compared with the app's value as text, and an obstacle turns the highlight off.
  const shown = useParameter('displayedApp', macAddress);
  return (
    <View style={styles.row}>
      {apps.map((app) => (
        <RemoteKey
          key={app}
          text={translate(`TV.APP.${app}`)}
          label={translate(`TV.APP.${app}`)}
          isLit={!obstacle && shown === String(TvApp[app])}
          onPress={() => onAppPress(app)}
          obstacle={obstacle}
          style={[styles.key, !!obstacle && styles.off]}
          testID={`tv-${app}`}
        />
      ))}
    </View>
  );
}

/**
 * The keys grow to fill the line, and wrap if they don't fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignSelf: 'stretch' },
  key: {
    flexGrow: 1,
    minHeight: 44,
    paddingHorizontal: 2,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.solidWhite,
  },
  off: { opacity: 0.4 },
});
