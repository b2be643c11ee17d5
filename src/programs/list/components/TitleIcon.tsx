import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';

interface TitleIconProps {
  text: string;
  /** Stands behind the title. */
  textSvg?: ReactNode;
  /** The smaller title of a program that is scheduled. */
  labelsTimerScheduled?: boolean;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleProgramStyle?: StyleProp<TextStyle>;
}

/** The title of a program that saves energy, behind a green leaf. */
export const TitleIcon = ({ text, textSvg, labelsTimerScheduled, ...style }: TitleIconProps) => (
  <View style={[styles.row, style.titleContainerStyle]} testID={text} accessibilityLabel={text}>
    <View style={styles.leaf}>
      <IconMonochrome name="icon.cross.eco" size="sm" colorKey="kuv_sem_color_theme_eco" />
    </View>
    <Typography
      variant={labelsTimerScheduled ? 'body_sm_bold' : 'body_md_bold'}
      numberOfLines={1}
      style={[styles.title, style.titleProgramStyle]}
    >
      {text}
    </Typography>
    {textSvg}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 34 },
  leaf: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, lineHeight: 20 },
});
