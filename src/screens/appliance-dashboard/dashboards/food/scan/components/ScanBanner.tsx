/*
 * Draws a bar with a sign, a text of up to two lines and an optional button. The kind selects the
 * sign, and a problem also turns the background red. It decides nothing itself: `useScanBanner`
 * builds these props.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Spoken } from '@/app/core/Spoken';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CheckMark } from './CheckMark';

const WHITE = colors.solidWhite;

/**
 * The keys also define the type of `kind`, so a new sign extends the props. The elements are
 * created once and shared by all renders, which works because they depend on constants alone.
 */
const signs = {
  waiting: <Spinner color={WHITE} />,
  recognised: <CheckMark color={WHITE} />,
  problem: <IconMonochrome name="icon.cross.info" color={WHITE} />,
};

export interface ScanBannerProps {
  kind: keyof typeof signs;
  text: string;
  /**
   * Independent of the kind: a recognised product can have a button just as a problem can.
   */
  action?: { label: string; onPress: () => void };
}

/** The message about the last scanned code, shown over the camera's picture. */
export function ScanBanner({ kind, text, action }: ScanBannerProps) {
  // The full text goes to `Spoken` as well as to the visible line, which is cut after two lines.
  return (
    <Spoken text={text} style={[styles.banner, kind === 'problem' && styles.problem]} testID="scan-banner">
      {signs[kind]}
      <Typography variant="body_sm_bold" color={WHITE} numberOfLines={2} style={styles.text}>
        {text}
      </Typography>
      {action && (
        <CustomPressable onPress={action.onPress} style={styles.action}>
          <Typography variant="body_sm_bold" color={WHITE}>
            {action.label}
          </Typography>
        </CustomPressable>
      )}
    </Spoken>
  );
}

/**
 * The text takes the width that the sign and the button leave. In the minimum height of 64, the
 * button's 44 leaves 10 above and below.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    margin: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.mineShaft,
  },
  problem: { backgroundColor: colors.darkRed },
  text: { flex: 1 },
  action: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: WHITE,
  },
});
