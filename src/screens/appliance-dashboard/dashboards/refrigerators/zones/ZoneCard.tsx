/*
 * Draws a zone's card: a title and one line per setting or food list. The facts shared by the rows
 * are collected once, then `shownRow` turns each row into its texts and state, or leaves it out.
 * The card's colours depend on the same facts, and a press goes back to the caller with the row
 * and the event found for it.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import type { ZoneRow, ZoneSection } from '../model/ZoneSection';
import { shownRow, type CardFacts, type ZoneEvent } from './model/shownRow';
import { useCardFacts } from './useCardFacts';
import { ZoneCardRow } from './ZoneCardRow';

interface ZoneCardProps extends Pick<CardFacts, 'selectedModes'> {
  section: ZoneSection;
  /** `event` is set if a mode prevents the row's normal action. */
  onPress: (row: ZoneRow, event?: ZoneEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A zone of the active refrigerator or freezer, with its settings and its food. */
export function ZoneCard({ section, selectedModes, onPress, containerStyle }: ZoneCardProps) {
  // The first row with a preservation type decides which food is looked up; without one, the zone
  // does.
  const facts = {
    ...useCardFacts(section.data.find((row) => row.preservationType)?.preservationType ?? section.zone),
    selectedModes,
  };
  // Hidden rows are dropped before drawing, so that the separator, which is left out at index 0,
  // never appears above the first visible row.
  const rows = section.data.flatMap((row) => {
    const shown = shownRow(row, facts);
    return shown ? { row, shown } : [];
  });
  // With a fault or without a connection the two colours swap, giving blue text on white.
  const isOnBlue = !facts.isOffline && !facts.hasError;
  const [color, backgroundColor] = isOnBlue
    ? [colors.solidWhite, colors.veniceBlu]
    : [colors.veniceBlu, colors.solidWhite];

  // The key prefers the subtype, as rows for stored and expiring food can share the type
  // `INVENTORY`.
  return (
    <View style={[styles.card, { backgroundColor }, containerStyle]} testID={`zoneCard_${section.zone}`}>
      <Typography variant="title_sm" lineHeight={24} headingLevel={2} color={color} style={styles.title}>
        {section.title}
      </Typography>
      {rows.map(({ row, shown }, index) => (
        <Fragment key={row.subType ?? row.type}>
          {index > 0 && <View style={[styles.line, { backgroundColor: color }]} />}
          <ZoneCardRow row={row} shown={shown} isOnBlue={isOnBlue} onPress={() => onPress(row, shown.event)} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingVertical: 8, paddingHorizontal: 15, ...shadows.large },
  title: { marginVertical: 8 },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 2, opacity: 0.7 },
});
