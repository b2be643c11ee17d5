/*
 * Draws a pressable row with a bold title at one end and an icon at the other. It keeps no state
 * and leaves the effect of a press to its caller.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { KitIcon, type KitIconName } from '@/media/icons/KitIcon';
import { getIconColor } from '@/media/icons/model/getIconColor';

interface Props {
  /** Colours are names of the design system. */
  title: { lable: string; color?: string };
  onPress: () => void;
  iconName: KitIconName;
  /**
   * Goes to the icon as it is, while the title's colour passes through getIconColor and is
   * black-100 if left out.
   */
  iconColor?: string;
  testID?: string;
}

/** A row that does one thing. */
export const ActionCard = ({ title: { lable, color = 'black-100' }, onPress, iconName, iconColor, testID }: Props) => (
  <CustomPressable onPress={onPress} style={styles.card} testID={testID}>
    <Typography variant="body_md_bold" color={getIconColor({ color })}>
      {lable}
    </Typography>
    <KitIcon name={iconName} color={iconColor} width={24} height={24} />
  </CustomPressable>
);

/**
 * Built once as the module loads, so the background colour is looked up then and not on each
 * render.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 8,
    backgroundColor: getIconColor({ color: 'white-100' }),
  },
});
