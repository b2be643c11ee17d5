/*
 * Lets the person pick a level and starts the survey with it. The level comes from a tap or, once
 * the saved profile is complete, from that profile; it decides which card is marked and whether
 * the button is enabled. While useTaste reports a page status, the survey button is left out, so a
 * survey can't start before the saved taste is known.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TasteBeginner, TasteExpert } from '@/generated/icons/taste';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { TasteCard } from './components/TasteCard';
import { TasteTip } from './components/TasteTip';
import { levelOf, type TasteLevel } from './model/survey';
import { useTaste } from './useTaste';

/**
 * Each level is both the translation key of its card and the status given to the survey. The
 * survey treats a tastingExperience of 2 as its last page, so no entry here may use 2.
 */
const levels = [
  { level: 'ENROLLMENT_WC.BEGINNER', tastingExperience: 1, Drawing: TasteBeginner },
  { level: 'ENROLLMENT_WC.EXPERT', tastingExperience: 0, Drawing: TasteExpert },
] as const;

/** The start of the taste survey, and later its suggested wines. */
export function MyTaste() {
  const { profilingCompleted } = useKuvRoute<'MyTaste'>().params;
  const { profile, completion, page } = useTaste();
  // Only a full 100 counts: at 99 the button still says start and the link to the suggestions is
  // hidden.
  const isComplete = completion === 100;
  // Stays undefined until a card is tapped, so that the saved level can show through.
  const [chosen, setChosen] = useState<TasteLevel>();
  // A tap wins over the saved level. A complete expert profile marks the expert card at first, and
  // tapping the beginner card replaces it; with an incomplete profile nothing is marked
  // beforehand.
  const wanted = chosen ?? (isComplete ? levelOf(profile) : undefined);
  // Undefined when no level is wanted, which disables the button.
  const start = levels.find(({ level }) => level === wanted);

  const survey = {
    label: translate(isComplete ? 'WC.TASTE.AGAIN' : 'WC.TASTE.START'),
    isDisabled: !start,
    disabledReason: translate('WC.TASTE.CHOOSE_LEVEL'),
    // The check on start also narrows its type, so the level and experience can be read without a
    // fallback.
    onPress: () =>
      start &&
      NavigationService.navigate('MyTasteSurvey', {
        status: start.level,
        tastingExperience: start.tastingExperience,
        questionIndex: 0,
        profilingCompleted,
      }),
    testID: 'start-survey',
  };

  return (
    <PageFrame
      title={translate('WC.TASTE.MY_TASTE')}
      status={page.status}
      onRetry={page.onRetry}
      buttons={page.status ? undefined : { buttonPrimary: survey }}
    >
      <View style={styles.texts}>
        <SectionTitle variant="title_lg">{translate('WC.TASTE.TITLE')}</SectionTitle>
        <Typography variant="body_md_regular">{translate('WC.TASTE.SUBTITLE')}</Typography>
      </View>
      <View role="radiogroup" accessibilityLabel={translate('WC.TASTE.TITLE')} style={styles.levels}>
        {levels.map(({ level, Drawing }) => (
          <TasteCard
            key={level}
            label={translate(level)}
            isChosen={level === wanted}
            renderDrawing={(color) => <Drawing width={64} height={64} color={color} />}
            onPress={() => setChosen(level)}
          />
        ))}
      </View>
      <TasteTip text={translate('WC.TASTE.TIP')} />
      {isComplete && (
        <View style={styles.link}>
          <LinkButton
            label={translate('WC.TASTE.SEE_SUGGESTIONS').toUpperCase()}
            accessibilityLabel={translate('WC.TASTE.SEE_SUGGESTIONS')}
            onPress={() => NavigationService.navigate('SuggestedWines')}
          />
        </View>
      )}
      <Typography variant="body_sm_regular" textAlign="center" color={colors.doveGrey}>
        {translate('WC.TASTE.PRIVACY')}
      </Typography>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8 },
  levels: { flexDirection: 'row', margin: -4 },
  link: { alignItems: 'center' },
});
