/*
 * Shows the days of a gallery as one scrolling list with three tiles to a row. Each day is cut
 * into rows, the rows of the days are joined into a single list, and the first row of a day also
 * draws its date. Presses go back to the parent with the medium and its day, and the parent
 * decides whether selection is on.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import type { GalleryDay, GalleryMedium } from '@/screens/content/gallery/model/GalleryMedia';
import { getFormattedDate, getGalleryMediaData } from '../model/galleryMedia';
import { GalleryTile } from './GalleryTile';

export const WIDEST = 640;
const COLUMNS = 3;

interface GalleryDaysProps {
  days: readonly GalleryDay[];
  isSelecting: boolean;
  onPress: (medium: GalleryMedium, date: string) => void;
  onLongPress: (medium: GalleryMedium, date: string) => void;
  header?: ReactElement;
  empty: ReactElement;
}

/** The list's items are rows, so that only the visible rows of a day with many photos are rendered. */
const rowsOf = ({ date, items }: GalleryDay) =>
  Array.from({ length: Math.ceil(items.length / COLUMNS) }, (_, row) => ({
    key: `${date}/${row}`,
    date,
    isFirst: row === 0,
    media: items.slice(row * COLUMNS, (row + 1) * COLUMNS),
  }));

export function GalleryDays({ days, isSelecting, onPress, onLongPress, header, empty }: GalleryDaysProps) {
  // 42 is the width that the tiles can't use: twice the list's padding of 13.5, plus a margin of
  // 2.5 on both sides of three tiles, so 27 + 15. A window of 402 gives tiles of (402 - 42) / 3 =
  // 120. Adjust the number along with COLUMNS, the padding or the tile's margin.
  const side = (Math.min(useWindowDimensions().width, WIDEST) - 42) / COLUMNS;
  return (
    <FlatList
      data={days.flatMap(rowsOf)}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      contentContainerStyle={styles.list}
      renderItem={({ item: { date, isFirst, media } }) => (
        <>
          {isFirst && (
            <View style={styles.day}>
              <SectionTitle variant="body_md_bold">{getFormattedDate(date)}</SectionTitle>
            </View>
          )}
          <View style={styles.row}>
            {media.map((medium) => {
              const tile = getGalleryMediaData(medium);
              return (
                <GalleryTile
                  key={`${tile.id}_${tile.timestamp}`}
                  tile={tile}
                  side={side}
                  isChecked={isSelecting ? medium.checked : undefined}
                  onPress={() => onPress(medium, date)}
                  onLongPress={() => onLongPress(medium, date)}
                />
              );
            })}
          </View>
        </>
      )}
    />
  );
}

/**
 * The title's side margin equals that of the tiles, so both start at the same edge.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 13.5, paddingBottom: 24 },
  day: { marginTop: 24, marginBottom: 8, marginHorizontal: 2.5 },
  row: { flexDirection: 'row' },
});
