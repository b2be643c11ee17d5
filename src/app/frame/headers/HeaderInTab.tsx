/*
 * Draws a tab page's title and, where the route offers help, a button for it. Other header props,
 * such as the left action, have no effect here.
 */
import { StyleSheet, View } from 'react-native';
import { TabTitle } from '@/_shared/design-system/components/page/TabTitle';
import { translate } from '@/app/core/translate';
import type { HeaderProps } from './model/RouteHeader';

const helpIcon = 'question-mark-circle';

/** The header of a route inside a tab: title and help, without a back or close button. */
export function HeaderInTab(props: HeaderProps) {
  const { title, onPressInfo, onPressRight, rightAction = onPressRight, rightIconName } = props;
  // A right action counts as help only with the help icon: 'x-close' with goBack gives no button,
  // whereas onPressInfo always does.
  const onPress = onPressInfo ?? (rightIconName === helpIcon ? rightAction : undefined);
  const accessibilityLabel = translate('GLOBALS.GENERAL.HELP');
  return (
    <View style={styles.column}>
      <TabTitle
        title={title && translate(title)}
        action={onPress && { iconMonochromeName: 'icon.cross.help', accessibilityLabel, onPress }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
