import { memo, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SwipeableActionButton } from '@/_shared/kuv-ui/components/swipe-row/SwipeableActionButton';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';
import type { IconProps } from '@/media/icons/model/IconData';
import { TitleIcon } from './TitleIcon';

export interface CycleListItemProps<Item> {
  /** The row's data. It's passed to the handlers, so that all rows can share them and `memo` works. */
  item: Item;
  text: string;
  subtitle?: string;
  onPress: (item: Item) => void;
  /** Below the texts: the program's figures. */
  children?: ReactNode;

  /** Run by a swipe to the left. Its label is "Start" by default. */
  action?: (item: Item) => void;
  actionText?: string;
  actionIconName?: IconName;
  /** Run by a swipe to the right, if one of the next two props allows it. */
  secondAction?: (item: Item) => void;
  secondActionText?: string;
  secondActionIconName?: IconName;
  doubleSwipeActive?: boolean;
  isSwipeRightActive?: boolean;

  leftIconSvg?: ReactNode;
  SvgElement?: ComponentType<IconProps>;
  /** An icon behind the title. */
  textWithIcon?: IconName | false;
  /** The same as an element. */
  titleMark?: ReactNode;
  /** A leaf stands before the title. */
  isEco?: boolean;
  /** The icon stands beside the title, not in the middle of the row. */
  alignItemListVokra?: boolean;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

function Face<Item>(props: CycleListItemProps<Item>) {
  const { item, text, subtitle, onPress, leftIconSvg, SvgElement, textWithIcon } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const accent = colors.kuv_sem_color_accent_primary;
  return (
    <CardFrame borderRadiusKey="kuv_sem_border_radius_lg" onPress={() => onPress(item)}>
      <View style={styles.row}>
        {!!(leftIconSvg ?? SvgElement) && (
          <View style={props.alignItemListVokra && styles.atTop}>
            {leftIconSvg ?? (SvgElement && <SvgElement width={32} height={32} color={accent} />)}
          </View>
        )}
        <Box flex={1} gap={2}>
          <View style={[styles.title, props.titleContainerStyle]}>
            {props.isEco ? (
              <TitleIcon text={text} />
            ) : (
              <Typography variant="body_md_bold" numberOfLines={2} style={styles.shrinks}>
                {text}
              </Typography>
            )}
            {props.titleMark}
            {textWithIcon && <IconSvgChar iconName={textWithIcon} width={20} color={accent} />}
          </View>
          {!!subtitle && <Remark numberOfLines={3}>{subtitle}</Remark>}
          {props.children}
        </Box>
        <IconMonochrome name="icon.common.chevron-right" colorKey="kuv_sem_color_onSurface_secondary" />
      </View>
    </CardFrame>
  );
}

function Row<Item>(props: CycleListItemProps<Item>) {
  const { item, action, actionText = translate('GLOBALS.GENERAL.START'), actionIconName = 'play' } = props;
  const secondAction = props.doubleSwipeActive || props.isSwipeRightActive ? props.secondAction : undefined;
  const radius = useDesignSystem().semanticTkn.borders.kuv_sem_border_radius_lg;
  const face = <Face {...props} />;
  return (
    <View style={[styles.clips, { borderRadius: radius }]}>
      {!(action ?? secondAction) ? (
        face
      ) : (
        <SwipeableActionButton
          swipeToRight={!action}
          doubleAction={!!action && !!secondAction}
          triggerAction={() => action?.(item)}
          actionText={actionText}
          actionIconName={actionIconName}
          triggerSecondAction={() => secondAction?.(item)}
          secondActionText={props.secondActionText}
          secondActionIconName={props.secondActionIconName}
        >
          {face}
        </SwipeableActionButton>
      )}
    </View>
  );
}

/** A program or a wine in a list: a press opens it, swipes start it or keep it. */
export const CycleListItem = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  clips: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  atTop: { alignSelf: 'flex-start' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
});
