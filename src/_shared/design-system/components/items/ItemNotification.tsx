/*
 * Shows a notice with an icon, texts, a date and an unread dot, and below them up to two buttons.
 * The upper part is an ItemFrame that takes the press on the notice, while the buttons sit outside
 * it in a shared outer View. The read state comes in as a prop and isn't changed here, so the dot
 * stays until the parent passes isRead.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { isValidIconMonochromeMapKey } from '../../model/isValidIconMonochromeMapKey';
import { BadgeDot } from '../badges/BadgeDot';
import { ActionButton } from '../button/ActionButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconState, type IconStateProps } from '../icon/IconState';
import { ItemCore } from '../lists/ItemCore';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';

export interface ItemNotificationProps {
  title: string;
  message?: string;
  /** The formatted date. */
  date?: string;
  /** The icon's name may come from the cloud, so it's a plain string. */
  leadingIcon?: { iconMonochromeName?: string; variant?: IconStateProps['variant'] };
  /**
   * Counts as unread when left out, so the dot shows by default.
   */
  isRead?: boolean;
  onPress?: () => void;
  /**
   * Either button may be given alone; when both are, the secondary one comes first.
   */
  primaryAction?: ButtonRecord;
  secondaryAction?: ButtonRecord;
  /** Called by the surrounding list on a swipe to the right, … */
  onDelete?: () => void;
  /** … and on a swipe to the left. */
  onRead?: () => void;
  isVisible?: boolean;
}

/** A notice, marked with a dot until it's read. */
export function ItemNotification(props: ItemNotificationProps) {
  const { title, message, date, leadingIcon, isRead = false, onPress, primaryAction, secondaryAction } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { item } = componentTkn;
  // The name is checked against the known icons before it's used. One that isn't among them is
  // drawn as "icon.cross.placeholder", so an unexpected name still gives a row with an icon.
  const name = leadingIcon?.iconMonochromeName ?? '';
  // The outer View repeats the frame's background and corner radius because the buttons lie below
  // the frame and would otherwise have no background. They're kept out of the frame so that they
  // aren't nested in its pressable. Each action is spread after variant but before size: a record
  // can replace the variant, while the size stays "sm".
  return (
    <View
      style={{ backgroundColor: item.kuv_comp_item_backgroundColor, borderRadius: item.kuv_comp_item_cornerRadius }}
    >
      <ItemFrame onPress={onPress} alignItems="flex-start">
        <IconState
          name={isValidIconMonochromeMapKey(name) ? name : 'icon.cross.placeholder'}
          variant={leadingIcon?.variant}
        />
        <ItemCore title={title} description={message} />
        <View style={[styles.side, { gap: semanticTkn.spacing.kuv_sem_spacing_xs }]}>
          {!!date && (
            <Typography variant="body_xs_regular" color={item.kuv_comp_item_secondaryColor}>
              {date}
            </Typography>
          )}
          {!isRead && (
            <BadgeDot
              backgroundColor={componentTkn.badge.kuv_comp_badge_background}
              accessibilityLabel={translate('DS.ACCESSIBILITY.UNREAD')}
            />
          )}
        </View>
      </ItemFrame>
      {(primaryAction || secondaryAction) && (
        <View style={[styles.actions, { gap: item.kuv_comp_item_gap, padding: item.kuv_comp_item_padding }]}>
          {secondaryAction && <ActionButton variant="secondary" {...secondaryAction} size="sm" />}
          {primaryAction && <ActionButton variant="primaryNeutral" {...primaryAction} size="sm" />}
        </View>
      )}
    </View>
  );
}

ItemNotification.displayName = 'Item.Notification';
ItemNotification.isItemNotificationComponent = true;
ItemNotification.defaultProps = { isVisible: true };

/**
 * A specific paddingTop wins over the general padding that is added inline, whatever their order.
 * The buttons thus get no space above them beyond the frame's own bottom padding.
 */
const styles = StyleSheet.create({
  side: { alignItems: 'flex-end' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingTop: 0 },
});
