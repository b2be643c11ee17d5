/*
 * Lays out a readings table as one list item, with a row of headers above a row for each entry of
 * `rows`. The headers decide how many cells a row draws, and equal flex keeps the columns aligned.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ReadingTable } from '../model/readingRows';

const row = { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12 } as const;

/** A table of values. The first column is the row's title. */
export function Readings({ headers, rows }: ReadingTable) {
  // The header texts and each row's first text serve as keys, so both must be unique within a
  // table.
  return (
    <ListItem>
      <Box {...row}>
        {headers.map((header) => (
          <Box key={header} flex={1}>
            <Remark>{header}</Remark>
          </Box>
        ))}
      </Box>
      {rows.map((texts) => (
        <Box key={texts[0]} {...row} accessible>
          {headers.map((header, column) => (
            <Box key={header} flex={1}>
              <Typography variant={column === 0 ? 'body_md_bold' : 'body_md_regular'}>{texts[column]}</Typography>
            </Box>
          ))}
        </Box>
      ))}
    </ListItem>
  );
}
