/*
 * Lays out one question of the dish placer, with a heading, a single choice, a button to go on and
 * a help sheet. The calling screen owns the choices and the selection and passes the status of its
 * request; only the visibility of the help is kept here.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import type { Choice } from '@/_shared/blocks/choices/model/Choice';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { STEP_COUNT } from '../model/dishPlacer';

interface PlacerQuestionProps extends Pick<PageFrameProps, 'status' | 'onRetry'> {
  /**
   * Counted from 0: the category is 0, the item 1 and the suggestion 2. It also ends up in the
   * button's testID.
   */
  place: number;
  /** A text key. */
  title: string;
  choices: readonly Choice<string>[];
  layout: 'list' | 'tiles';
  /**
   * Nothing is selected while this is empty, and the button to go on stays disabled.
   */
  chosen: string;
  onChoose: (value: string) => void;
  onNext: () => void;
}

/** A step with a single selection, and a help button that explains the whole feature. */
export function PlacerQuestion(props: PlacerQuestionProps) {
  const { place, title, choices, layout, chosen, onChoose, onNext, onRetry } = props;
  // The status of the request comes first. Callers pass an empty list while they wait for a
  // response, which must not be taken for an empty result; only without a status does an empty
  // list mean that there is nothing to choose. Any status also removes the button.
  const status = props.status ?? (choices.length === 0 ? 'empty' : undefined);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const next = {
    label: translate('GLOBALS.GENERAL.NEXT'),
    isDisabled: !chosen,
    disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
    onPress: onNext,
    testID: `placer-next-${place}`,
  };
  return (
    <>
      <PageFrame
        status={status}
        onRetry={onRetry}
        title={translate('LAUNDRY_MENU.DISH_PLACER')}
        action={{
          iconMonochromeName: 'icon.cross.help',
          accessibilityLabel: translate('DISH_PLACER.HELP.TITLE'),
          onPress: () => setIsHelpOpen(true),
        }}
        emptyState={{
          illustrationName: 'NO_DISHES',
          title: translate('DISH_PLACER.NOTHING'),
          description: translate('DISH_PLACER.NOTHING_HINT'),
        }}
        buttons={status ? undefined : { buttonPrimary: next }}
      >
        <StepHeading place={place} count={STEP_COUNT} variant="title_lg" title={translate(title)} />
        <OneChoice
          choices={choices}
          layout={layout}
          value={chosen}
          onChange={onChoose}
          accessibilityLabel={translate(title)}
        />
      </PageFrame>
      <BottomSheet.Standard
        isVisible={isHelpOpen}
        onClose={() => setIsHelpOpen(false)}
        title={translate('DISH_PLACER.HELP.TITLE')}
      >
        <Typography variant="body_md_regular">{translate('DISH_PLACER.HELP.DESCRIPTION')}</Typography>
      </BottomSheet.Standard>
    </>
  );
}
