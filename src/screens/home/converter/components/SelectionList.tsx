/*
 * Shows rows as a radio group under a search field. The search text is kept here, so it starts
 * empty with each new instance, while the rows and what choosing them does come from the caller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { matchesSearch } from '@/app/core/search';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { CheckRow } from '../../components/CheckRow';
import { DrawerSearch } from './DrawerSearch';

export interface SelectionRow {
  /**
   * Also the React key of the row, so it must be unique within a list.
   */
  name: string;
  abbr?: string;
  isChosen: boolean;
  choose: () => void;
}

/**
 * Sets the height of a row and the least height of the group: six units reserve 288, even if the
 * search leaves only one.
 */
const ROW_HEIGHT = 48;

export function SelectionList({ rows, onChosen }: { rows: readonly SelectionRow[]; onChosen: () => void }) {
  const [search, setSearch] = useState('');
  // The abbreviation is part of the searched text; without one, just the name counts.
  const found = rows.filter(({ name, abbr = '' }) => matchesSearch(`${name} ${abbr}`, search));
  const nothing = found.length === 0 ? translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.NOT_FOUND') : undefined;
  return (
    <>
      <DrawerSearch value={search} onChange={setSearch} />
      {/* A fixed height, so that the search field doesn't move while the results change. */}
      <View role="radiogroup" style={{ minHeight: rows.length * ROW_HEIGHT }}>
        {found.map(({ name, abbr, isChosen, choose }, place) => (
          <CheckRow
            key={name}
            label={name}
            note={
              abbr && (
                <Typography variant="body_sm_regular" color={`${colors.veniceBlu}99`}>
                  {`(${abbr})`}
                </Typography>
              )
            }
            isChosen={isChosen}
            isLast={place === found.length - 1}
            height={ROW_HEIGHT}
            checkColor={colors.veniceBlu}
            onPress={() => {
              // The choice is made first, then the caller is told, which closes the sheet on the
              // converter screen.
              choose();
              onChosen();
            }}
          />
        ))}
        <Spoken role="status" text={nothing}>
          {nothing && <Typography variant="body_md_regular">{nothing}</Typography>}
        </Spoken>
      </View>
    </>
  );
}
