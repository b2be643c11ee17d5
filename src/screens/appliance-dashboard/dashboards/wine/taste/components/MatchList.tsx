import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Typography } from '@/_shared/design-system/components/Typography';

interface MatchListProps<Match> {
  title: string;
  matches: readonly Match[];
  testID?: string;
  children: (match: Match) => ReactNode;
}

/** A title with the number of wines, and their list with dividers. */
export const MatchList = <Match,>({ title, matches, testID, children }: MatchListProps<Match>) => (
  <View>
    <Typography variant="body_md_bold" headingLevel={3} testID={testID}>
      {`${title} (${matches.length})`}
    </Typography>
    <Divider />
    {matches.map((match, place) => (
      // oxlint-disable-next-line react/no-array-index-key -- a row is identified by its index
      <Fragment key={place}>
        {children(match)}
        <Divider />
      </Fragment>
    ))}
  </View>
);
