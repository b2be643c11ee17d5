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

/** Wines under a title that counts them, between lines. */
export const MatchList = <Match,>({ title, matches, testID, children }: MatchListProps<Match>) => (
  <View>
    <Typography variant="body_md_bold" headingLevel={3} testID={testID}>
      {`${title} (${matches.length})`}
    </Typography>
    <Divider />
    {matches.map((match, place) => (
      // oxlint-disable-next-line react/no-array-index-key -- a row is its place
      <Fragment key={place}>
        {children(match)}
        <Divider />
      </Fragment>
    ))}
  </View>
);
