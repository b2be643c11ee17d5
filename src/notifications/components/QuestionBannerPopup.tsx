/*
 * Shows a popup with a list of answers of which one can be chosen. The choice is held by the
 * parent: a tap reports the answer through `onSelectRadioButton`, and the mark moves only when
 * `selectedRadioButton` comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import type { ImmersivePopupProps } from '../model/ImmersivePopupProps';
import { ImmersivePopup } from './ImmersivePopup';

interface Answer {
  id: string;
  label: string;
}

/**
 * The omitted props are set by the component itself, so a caller can't enable the main button
 * before there is an answer.
 */
interface QuestionBannerPopupProps extends Omit<
  ImmersivePopupProps,
  'children' | 'disablePrimaryBtn' | 'noLimitTitleLength' | 'withDescriptionLimit'
> {
  questionsData: readonly Answer[];
  selectedRadioButton?: Answer;
  onSelectRadioButton: (answer: Answer) => void;
}

/** One question, which can't be confirmed before it's answered. */
export function QuestionBannerPopup(props: QuestionBannerPopupProps) {
  const { questionsData, selectedRadioButton, onSelectRadioButton, ...popup } = props;
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <ImmersivePopup {...popup} noLimitTitleLength withDescriptionLimit={false} disablePrimaryBtn={!selectedRadioButton}>
      <View style={styles.answers} role="radiogroup">
        {questionsData.map((answer) => {
          // Compared by `id`, so an equal answer from a newly built list stays selected. Without a
          // selection no answer matches.
          const isSelected = answer.id === selectedRadioButton?.id;
          return (
            <View
              key={answer.id}
              style={[styles.answer, { borderColor: colors.kuv_sem_color_stroke_outline_secondary }]}
            >
              <Item.Select
                title={answer.label}
                isSelected={isSelected}
                backgroundColor={isSelected ? colors.kuv_sem_color_indicator_tertiary : undefined}
                onPress={() => onSelectRadioButton(answer)}
              />
            </View>
          );
        })}
      </View>
    </ImmersivePopup>
  );
}

/**
 * `overflow: 'hidden'` clips the background of the selected answer to the rounded corners.
 */
const styles = StyleSheet.create({
  answers: { gap: 8, alignSelf: 'stretch' },
  answer: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
});
