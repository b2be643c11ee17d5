import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { ForwardSign } from '../visuals/ForwardSign';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

export type DrawerIcon = ReactNode | IconName;

interface DrawerRowProps {
  /** The name of an icon, or a finished drawing. */
  icon?: DrawerIcon;
  text: string;
  /** The line under the row. */
  hasLine?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Marks after the text. */
  children?: ReactNode;
}

/** What every row of a menu looks like: an icon, a text and the sign that it leads somewhere. */
export const DrawerRow = ({ icon, text, hasLine = false, textStyle, children }: DrawerRowProps) => (
  <View style={[styles.row, hasLine && styles.line]}>
    {typeof icon === 'string' ? <IconSvgChar iconName={icon as IconName} style={styles.icon} /> : icon}
    <View style={styles.texts}>
      <TypedText testID={text} numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </TypedText>
      {children}
    </View>
    <ForwardSign style={{ fontSize: sizes.huge }} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: '100%',
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.silverChalice },
  icon: { fontSize: 32 },
  texts: { flexDirection: 'row', alignItems: 'center', flex: 1, gap: 4, paddingStart: 12 },
  text: { flexShrink: 1, marginEnd: 8, fontSize: sizes.cardTitle, lineHeight: 24 },
});
