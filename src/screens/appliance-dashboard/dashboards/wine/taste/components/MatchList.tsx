import { Fragment, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

interface MatchListProps<Match> {
  title: string;
  matches: readonly Match[];
  testID?: string;
  children: (match: Match) => ReactNode;
}

/** The number of wines that are added at a time. */
const STEP = 20;

/** A title with the number of wines, and their list with dividers. A long list is shown step by step. */
export function MatchList<Match>({ title, matches, testID, children }: MatchListProps<Match>) {
  const [shown, setShown] = useState(STEP);
  return (
    <View>
      <Typography variant="body_md_bold" headingLevel={3} testID={testID}>
        {`${title} (${matches.length})`}
      </Typography>
      <Divider />
      {matches.slice(0, shown).map((match, place) => (
        // oxlint-disable-next-line react/no-array-index-key -- a row is identified by its index
        <Fragment key={place}>
          {children(match)}
          <Divider />
        </Fragment>
      ))}
      {matches.length > shown && (
        <Box alignItems="center" paddingTop={8}>
          <LinkButton label={translate('DS.GENERAL.SHOW_MORE')} onPress={() => setShown(shown + STEP)} />
        </Box>
      )}
    </View>
  );
}
