/*
 * Shows the progress of the taste profile, the liked options by question, and a button for the
 * next step. Profile and completion come from `useTaste`, and the level of the profile decides
 * which questions are listed. The survey is reached from the answers and, until the profile is
 * complete, from the button, which then leads to the suggested wines instead.
 */
import { View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { levelOf, likes, questionsOf, tasteOptions } from '../model/survey';
import { useTaste } from '../useTaste';
import { CardProgressiveBar } from './CardProgressiveBar';

/**
 * Shared by the answer rows and the button.
 */
const toSurvey = () => NavigationService.navigate('MyTaste');

/** How complete the taste profile is, and its answers. */
export function TasteProfileTab() {
  const { profile, completion, page } = useTaste();
  // A page status replaces the whole tab, so nothing below is computed from a profile that isn't
  // ready.
  if (page.status) return <PageStatus status={page.status} onRetry={page.onRetry} />;
  // Starting from the options keeps their order and gives access to their text keys. Stored
  // answers that match no option are left out, and `likes` ignores case, so a country stored as IT
  // still finds the option `it`. Without a profile, `levelOf` falls back to the beginner's
  // questions.
  const answers = questionsOf[levelOf(profile)].map((field) => ({
    field,
    liked: tasteOptions[field].filter(({ id }) => likes(profile, field, id)),
  }));
  // Anything below 100 counts as open: at 75 the answers are listed, but the button still leads to
  // the survey.
  const isComplete = completion === 100;

  // At 0 a picture takes the place of the answers. Above 0 a question without a liked option is
  // listed with two dashes, so that it can be pressed and answered.
  return (
    <>
      {completion === 0 && <PagePicture name="wine-taste" />}
      <CardProgressiveBar
        iconName="winecellar-glasses-toast"
        text={translate(isComplete ? 'WC.TASTE.PROFILE_COMPLETE' : 'WC.TASTE.PROFILE_OPEN')}
        percentageOfCompletion={completion}
      />
      {completion > 0 && (
        <PageSection title={translate('WC.TASTE.YOU_LIKE')}>
          <CardView>
            {answers.map(({ field, liked }, place) => (
              <View key={field}>
                {place > 0 && <Divider />}
                <ItemFrame accessibilityRole="button" onPress={toSurvey}>
                  <ItemCore
                    title={translate(`WC.TASTE.FIELD.${field.toUpperCase()}`)}
                    description={liked.map(({ value }) => translate(value)).join(', ') || '--'}
                  />
                  <IconMonochrome name="icon.common.edit" size="sm" color={colors.mineShaft} />
                </ItemFrame>
              </View>
            ))}
          </CardView>
        </PageSection>
      )}
      <ActionButton
        isFullWidth
        label={translate(isComplete ? 'WC.TASTE.SEE_SUGGESTIONS' : 'WC.TASTE.START')}
        onPress={isComplete ? () => NavigationService.navigate('SuggestedWines') : toSurvey}
      />
    </>
  );
}
