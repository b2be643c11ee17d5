/*
 * Turns an error into an icon and a short text on a pressable card, using a table with a general
 * entry for errors it doesn't list.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';
import type { WCError } from '../../model/wineEnums';

interface Trouble {
  /** A text key. */
  text: string;
  icon: IconName;
}

const anyTrouble: Trouble = { text: 'WC.BLOG.ERROR_CARD_ERROR', icon: 'exclamation-triangle' };
/**
 * The keys are values of WCError. The table is partial, so a new error needs no entry here and
 * gets the general text until it has one.
 */
const troubles: Partial<Record<WCError, Trouble>> = {
  is_off: { text: 'WC.BLOG.ERROR_CARD_IS_OFF', icon: 'flashOff' },
  is_remote_control_off: { text: 'WC.BLOG.ERROR_CARD_REMOTE_CONTROL_OFF', icon: 'WCRemoteControlOff' },
  not_connected: { text: 'WC.BLOG.ERROR_CARD_NOT_CONNECTED', icon: 'noWifi' },
};

interface WCTroubleshootingCardProps {
  /**
   * The value for no error would also get the general text, so the parent must leave the card out
   * in that case, as ExploreHead does.
   */
  error: WCError;
  onPress: () => void;
}

/** Explains why the cellar can't be controlled. */
export function WCTroubleshootingCard({ error, onPress }: WCTroubleshootingCardProps) {
  const { text, icon } = troubles[error] ?? anyTrouble;
  return (
    <CustomPressable onPress={onPress} style={styles.card} testID="wc-trouble">
      <IconSvgChar iconName={icon} width={30} color={colors.orangeRed} style={styles.icon} />
      <Typography variant="body_sm_bold" color={colors.orangeRed} numberOfLines={2} style={styles.text}>
        {translate(text)}
      </Typography>
    </CustomPressable>
  );
}

/**
 * The text takes what the icon leaves. On a card 300 wide that is 300 - 4 for borders - 24 for
 * padding - 30 for the icon - 12 for the gap = 230.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    width: '84%',
    minHeight: 50,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.orangeRed,
    backgroundColor: colors.solidWhite,
  },
  icon: { fontSize: 30, color: colors.orangeRed },
  text: { flex: 1 },
});
