import { StyleSheet, Text, useWindowDimensions, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';

interface LabelOptions {
  alwaysBold?: boolean;
  fullWidth?: boolean;
  widthAuto?: boolean;
  enableScrollView?: boolean;
  tabBarTextStyle?: StyleProp<TextStyle>;
}

interface TabLabel {
  route: { title?: string };
  focused: boolean;
  color: string;
}

/** Builds the labels of the tab bars of tabbed pages. */
export function useRenderLabel(options: LabelOptions = {}) {
  const { alwaysBold, fullWidth, widthAuto, enableScrollView, tabBarTextStyle } = options;
  const { width } = useWindowDimensions();

  return function TabLabelText({ route, focused, color }: TabLabel) {
    const font = {
      color,
      fontFamily: focused || alwaysBold ? families.bold : families.regular,
      width: enableScrollView && focused ? '120%' : '100%',
    } as const;
    return (
      <View style={[fullWidth && { width: width / 2 }, widthAuto && { width: '104%' }]}>
        <Text style={[widthAuto ? tabStyles.labelWidthAuto : tabStyles.label, font, tabBarTextStyle]}>
          {route.title}
        </Text>
      </View>
    );
  };
}

export const tabStyles = StyleSheet.create({
  label: { textTransform: 'uppercase', textAlign: 'center', minWidth: 150 },
  labelWidthAuto: { width: '102%', textTransform: 'uppercase', textAlign: 'left', paddingEnd: 4 },
  tabBar: { backgroundColor: colors.pampas, borderWidth: 0, paddingTop: 20, elevation: 0 },
  tabBarWidthAuto: {
    backgroundColor: colors.pampas,
    borderWidth: 0,
    paddingTop: 20,
    elevation: 0,
    marginHorizontal: 16,
  },
  container: { width: '100%', borderBottomWidth: 1, borderBottomColor: colors.lightishGrey },
  containerWidthAuto: {
    width: 'auto',
    alignSelf: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightishGrey,
  },
  paddingStart: { paddingLeft: 16 },
  indicator: { backgroundColor: colors.veniceBlu, height: 4 },
  indicatorWidthAuto: { backgroundColor: colors.veniceBlu, height: 4, borderRadius: 2 },
});
