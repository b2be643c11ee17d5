/*
 * Shows a labelled value in a white row and copies it when the icon is pressed. A short message
 * confirms the copy, but only after the clipboard reports success.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { IconBox } from '@/_shared/kuv-ui/components/round-buttons/IconBox';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { clipboard } from '@/platform/clipboard/clipboard';

interface ClipboardProps {
  label: string;
  /**
   * May be missing: the row and its button are still drawn, but a press then does nothing.
   */
  value?: string;
  /**
   * Takes the place of the default style instead of being merged with it, so font, size and colour
   * have to be given again. The same goes for valueStyle.
   */
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A value that customer support may ask for, with a button that copies it. */
export function Clipboard({ label, value, labelStyle = styles.label, valueStyle = styles.value }: ClipboardProps) {
  const { toastMessage } = useNotification();

  async function copy() {
    // Leaves early without a value, and also if the copy didn't succeed, so the message never
    // claims a copy that wasn't made.
    if (!value || !(await clipboard.copy(value))) return;
    toastMessage(NotificationIds.GENERAL_SETTINGS_ID.SERIAL_NUMBER_SUCCESSFULLY_COPIED, {
      message: translate('GLOBALS.GENERAL.SUCCESSFULLY_COPIED'),
      icon: 'copy',
      buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2'),
    });
  }

  // The text shows at most four lines of the value, while the button copies all of it. The widths
  // of 85% and 15% keep the icon in place beside a long value.
  return (
    <Box flexDirection="row" alignItems="center" padding={16} borderRadius={16} backgroundColor={colors.solidWhite}>
      <Box width="85%" gap={2}>
        <Text style={labelStyle}>{label}</Text>
        <Text style={valueStyle} numberOfLines={4}>
          {value}
        </Text>
      </Box>
      <Box width="15%" alignItems="flex-end">
        <IconBox
          iconName="copy"
          iconSize={22}
          iconColor={colors.veniceBlu}
          accessibilityLabel={translate('PROBE.COPY', { label })}
          onPress={() => void copy()}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  label: { fontFamily: families.bold, fontSize: 16, color: colors.mineShaft },
  value: { fontFamily: families.regular, fontSize: 16, color: colors.mineShaft },
});
