/*
 * Shows a program's title and settings inside the frame of `DetailCard`. It decides on the link,
 * its label, the favourite mark and the colours, and lays the settings out in two columns.
 * Read-only settings turn grey, and the link then offers details instead of a change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { mapCardValues, type CardItem } from '../model/cardValues';
import { DetailCard } from './DetailCard';

interface AirConditionerCardProps {
  /**
   * `mapCardValues` turns these into cells with a name, an icon and a text. The names are React
   * keys, so they must differ within a card.
   */
  data: readonly CardItem[];
  title: string;
  icon?: AnyIcon;
  subtitle?: string;
  /**
   * True by default; false hides a subtitle even if one is passed.
   */
  withSubtitle?: boolean;
  isFavorite?: boolean;
  /** Highlights the running program. */
  bluCard?: boolean;
  /** The program's settings are read-only here. */
  editDisabled?: boolean;
  /**
   * True by default. The link also needs `detailPress`, so either one can remove it.
   */
  showDetail?: boolean;
  /**
   * Keeps the link visible but disabled, unlike `showDetail`, which removes it.
   */
  detailsBtnDisabled?: boolean;
  detailPress?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A program of a unit or a group, with its settings. */
export function AirConditionerCard(props: AirConditionerCardProps) {
  const { data, subtitle, withSubtitle = true, isFavorite, editDisabled, showDetail = true, detailPress } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // Undefined for editable settings: the icons then fall back to the accent colour and the texts
  // to the default of `Typography`.
  const grey = editDisabled ? colors.kuv_sem_color_onSurface_secondary : undefined;
  // Can be false, which is turned into undefined below because `DetailCard` takes a function or
  // nothing.
  const link = showDetail && detailPress;

  return (
    <DetailCard
      title={props.title}
      subtitle={withSubtitle ? subtitle : undefined}
      icon={props.icon}
      isHighlighted={props.bluCard}
      mark={
        isFavorite && (
          <View role="img" accessibilityLabel={translate('BLOCKS.PROGRAMS.FAVOURITE')}>
            <IconMonochrome name="icon.common.favorite-fill" colorKey="kuv_sem_color_theme_favorite" />
          </View>
        )
      }
      linkLabel={translate(editDisabled ? 'AC.PROGRAM_CARD.DETAILS' : 'AC.PROGRAM_CARD.CHANGE')}
      isLinkDisabled={props.detailsBtnDisabled}
      onDetailPress={link || undefined}
      style={props.customContainerStyle}
      testID="program-card"
    >
      <View style={styles.cells}>
        {mapCardValues(data).map(({ name, icon, text }) => (
          <View key={name} style={styles.cell}>
            <IconMonochrome name={icon} size="sm" color={grey ?? colors.kuv_sem_color_accent_primary} />
            <View style={styles.text}>
              <Typography variant="body_sm_regular" color={grey}>
                {text}
              </Typography>
            </View>
          </View>
        ))}
      </View>
      {props.children}
    </DetailCard>
  );
}

/**
 * Cells of 50% wrap after every second one, so three settings take two rows. The space between
 * columns is padding inside a cell, since a gap between two halves would exceed the row and force
 * them apart. `flex: 1` keeps long texts within their cell.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  cell: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingEnd: 8 },
  text: { flex: 1 },
});
