/*
 * Renders one of three outcomes of a suggestion: a page status while it waits, an empty state if
 * no program came out, or the program's card. The outcomes are tested in that order, since a
 * waiting suggestion has no program either and would otherwise look like a failed search. A tip
 * below the card appears only if it has a text.
 */
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { FavoriteCard, type FavoriteCardProps } from '../../../laundry/programs/FavoriteCard';
import type { Suggestion } from '../useSuggestion';

interface SuggestedProgramProps {
  suggestion: Suggestion;
  /** The tip's name in the suggestion. */
  tip?: string;
  /** Overrides for the card's props. */
  shown?: Partial<FavoriteCardProps>;
}

/** The card of a suggested program, or the status or error if there is none. */
export function SuggestedProgram({ suggestion: { program, waiting }, tip, shown }: SuggestedProgramProps) {
  // The status has to follow the spread: a status that is present but undefined then becomes
  // 'loading' instead of overwriting it.
  if (waiting) return <PageStatus {...waiting} status={waiting.status ?? 'loading'} />;
  if (!program)
    return (
      <EmptyState
        illustrationName="EMPTY_SEARCH"
        title={translate('SUGGESTION.NONE_TITLE')}
        description={translate('SUGGESTION.NONE_DESCRIPTION')}
      />
    );
  const tipKey = `SUGGESTION.TIP.${tip}`;
  return (
    <Box gap={16}>
      <View>
        <FavoriteCard {...program.card} {...shown} testID="suggested-program" />
      </View>
      {!!tip && checkTranslationAccuracy(tipKey) && (
        <InfoBoxStandalone iconMonochromeName="icon.cross.info" description={translate(tipKey)} />
      )}
    </Box>
  );
}
