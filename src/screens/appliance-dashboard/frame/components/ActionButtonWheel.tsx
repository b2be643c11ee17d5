/*
 * Shows a full-screen overlay with a growing disc, an optional title, the entries in up to two
 * rows, and a close button at the foot. The caller owns `visible`: pressing an entry only calls
 * `onChoose`, and pressing the ground or the close button only calls `closeAction`. Each part sits
 * in an `Entrance`, so it animates when the overlay is mounted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { translate } from '@/app/core/translate';
import type { ActionWheelItem } from '../model/ActionWheelItem';
import { MenuEnum } from '../model/MenuEnum';
import { scaleAnimation, type Entering } from '../model/scaleAnimation';
import { splittingItems } from '../model/splittingItems';
import type { TabNavigatorItem } from '../model/TabNavigatorItem';
import { ActionButtonMenu } from './ActionButtonMenu';
import { Entrance } from './Entrance';
import { WheelButton } from './WheelButton';

interface ActionButtonWheelProps {
  visible: boolean;
  items: readonly ActionWheelItem[];
  onChoose: (item: ActionWheelItem) => void;
  closeAction: () => void;
  /**
   * Also the overlay's accessibility label; without it a general translated one is used.
   */
  topTitle?: string;
  /** Renders custom content instead of the entries. */
  renderMenu?: () => ReactNode;
  /**
   * Leaves out the entries and also what `renderMenu` would give, but keeps the title.
   */
  showOnlyClose?: boolean;
}

/**
 * Has the shape of a tab so that `ActionButtonMenu` can draw it. As it sets no `buttonColor`, it
 * comes out blue with a white icon.
 */
const close: TabNavigatorItem = {
  name: MenuEnum.ACTION_BUTTON,
  iconName: 'IconCommonClose',
  label: 'DASHBOARD_FRAME.CLOSE',
};

/** An appliance's special features, in an arch over the middle button, which closes them again. */
export function ActionButtonWheel(props: ActionButtonWheelProps) {
  const { visible, items, onChoose, closeAction, topTitle, renderMenu, showOnlyClose = false } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  // Unmounting the content is what lets the entrance animations play again at the next opening.
  // The hooks have to stay above this return, as React needs them in the same order on every
  // render.
  if (!visible) return null;

  // If the inner row is empty, the outer one is spaced evenly rather than spread to the edges, and
  // the entries get an extra margin of 20 below.
  const [inner, outer] = splittingItems(items);
  // Gives false for an empty row, which React renders as nothing. Keys fall back to the route, so
  // two entries that open the same route need an `id` each.
  const row = (entries: readonly ActionWheelItem[], entering: Entering, isSpread = false) =>
    entries.length > 0 && (
      <Entrance entering={entering} style={[styles.row, isSpread && styles.spread]}>
        {entries.map((item) => (
          <WheelButton key={item.id ?? item.navigation} item={item} onPress={() => onChoose(item)} />
        ))}
      </Entrance>
    );

  return (
    <OverlayWindow onClose={closeAction} accessibilityLabel={topTitle ?? translate('GENERAL.SPECIAL_FEATURE')}>
      <Entrance entering={scaleAnimation.wheel} style={styles.wheel}>
        <Entrance
          entering={scaleAnimation.disc}
          style={[styles.disc, { backgroundColor: colors.kuv_sem_color_surface_low }]}
        />
        <Cover onPress={closeAction} testID="wheel-ground" />
        <View style={[styles.content, { paddingBottom: bottom + (showOnlyClose ? 40 : 6) }]}>
          {!!topTitle && (
            <Entrance entering={scaleAnimation.title}>
              <SectionTitle textAlign="center">{topTitle}</SectionTitle>
            </Entrance>
          )}
          {!showOnlyClose &&
            (renderMenu?.() ?? (
              <View style={[styles.entries, inner.length === 0 && styles.raised]}>
                {row(inner, scaleAnimation.inner)}
                {row(outer, scaleAnimation.outer, inner.length > 0)}
              </View>
            ))}
          <Entrance entering={scaleAnimation.close} style={styles.middle}>
            <CustomPressable onPress={closeAction} testID="close-wheel" style={styles.close}>
              <ActionButtonMenu item={close} />
            </CustomPressable>
          </Entrance>
        </View>
      </Entrance>
    </OverlayWindow>
  );
}

/**
 * `box-none` on the content, entries and rows lets a press between the buttons fall through to the
 * `Cover` behind them, which closes the wheel. Without it these views would swallow such presses.
 */
const styles = StyleSheet.create({
  wheel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  disc: { position: 'absolute', bottom: 0, width: 35, height: 35, borderRadius: 18 },
  content: { zIndex: 10, gap: 8, width: '100%', maxWidth: 390, pointerEvents: 'box-none' },
  entries: { gap: 12, pointerEvents: 'box-none' },
  raised: { marginBottom: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', pointerEvents: 'box-none' },
  spread: { justifyContent: 'space-between', paddingHorizontal: 28 },
  middle: { alignSelf: 'center' },
  close: { alignItems: 'center', gap: 2 },
});
