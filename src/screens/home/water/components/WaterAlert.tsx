/*
 * Shows a message with an info icon, and a link to try again if the caller can offer that.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { AlertWithIcon } from '@/_shared/kuv-ui/components/rows/AlertWithIcon';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';

/**
 * The text is given twice: as a string to `Spoken`, with the role of a status, and as the visible
 * `Typography`. Leave out `onRetry` where repeating makes no sense, and no link is drawn.
 */
export const WaterAlert = ({ text, onRetry }: { text: string; onRetry?: () => void }) => (
  <AlertWithIcon iconName={<IconMonochrome name="icon.cross.info" color={colors.orangeYellow} />} style={styles.alert}>
    <Spoken text={text} role="status" style={styles.text}>
      <Typography variant="body_sm_regular">{text}</Typography>
      {onRetry && <Button.Link label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={onRetry} />}
    </Spoken>
  </AlertWithIcon>
);

const styles = StyleSheet.create({
  alert: { gap: 12, minHeight: 56, paddingStart: 12 },
  text: { alignItems: 'flex-start' },
});
