/*
 * Draws one step of a recipe from its props. `cardRows` turns the facts into typed rows, and the
 * card drops hidden and, unless a recipe is being edited, empty ones. It may take the note out to
 * stand first, and draws the others as `StepRow`s with the looks for the kind of appliance. The
 * card keeps no state of its own, so edits go out through the handler that belongs to a row's
 * type.
 */
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { cardRows, type CardFacts, type CardRow } from '../model/cardRows';
import { cookingRows, refrigeratorRows } from './rowLooks';
import { StepMedia, type StepMediaProps } from './StepMedia';
import { StepRow } from './StepRow';

/**
 * Limits a refrigerator's note only; on other appliances a note that stands first is shown in
 * full.
 */
const NOTE_LINES = 10;

/**
 * The props take their callbacks' names from this table, so a new row type doesn't compile until
 * it has an entry here. `as const` keeps the literal names which that needs.
 */
const handlers = {
  POWER: 'onPressPower',
  PREHEAT: 'onPressPreHeat',
  PROGRAM: 'onPressProgram',
  TEMPERATURE: 'onPressTemperature',
  DURATION: 'onPressDuration',
  PROBE: 'onPressProbe',
  NOTE: 'onPressNote',
} as const;

export interface CardStepRecipeProps
  extends CardFacts, Partial<Record<(typeof handlers)[CardRow['type']], () => void>> {
  /** Shown before the step's number. */
  titleStep?: string;
  /**
   * Leaves out the whole title line, and with it the button that removes the step.
   */
  hideStep?: boolean;
  hideDivider?: boolean;
  hideArrow?: boolean;
  /** Shows the note first, as an instruction. */
  hideNoteHeader?: boolean;
  noteStyle?: StyleProp<TextStyle>;
  /**
   * Switches to the refrigerator's rows, and puts the note first in bold even without
   * `hideNoteHeader`.
   */
  isREF?: boolean;
  /** Makes it as high as the other pages of its carousel. */
  isWalkthrough?: boolean;
  /** Also shows rows without a value, to be filled in. */
  isAddingRecipe?: boolean;
  /**
   * Takes the handlers away from the rows, which also removes their arrows. The button that
   * removes the step still works.
   */
  disableTouch?: boolean;
  /**
   * Has an effect only together with `onRemoveItem` and a visible title line.
   */
  canRemoveItem?: boolean;
  onRemoveItem?: () => void;
  videoRecipe?: StepMediaProps | null;
}

/**
 * Texts for rows without a value. A type that isn't listed here asks the person to choose.
 */
const unsetTexts: { [Type in CardRow['type']]?: string } = {
  PREHEAT: 'GLOBALS.GENERAL.OFF',
  NOTE: 'GLOBALS.GENERAL.ADD',
};

/** One recipe step for an oven, a hob or a refrigerator: read-only, or with editable rows. */
export function CardStepRecipe(props: CardStepRecipeProps) {
  const { stepIndex, isREF, isAddingRecipe, videoRecipe } = props;
  const { titleStep = translate('ADD_RECIPE_IH_OV.RECIPE_DETAIL.TITLE_STEP') } = props;
  const looks = isREF ? refrigeratorRows : cookingRows;
  // An empty string or the number 0 counts as no value. Such a row stays only while a recipe is
  // being edited, unless it's hidden.
  const shown = cardRows(props).filter(({ hide, val }) => !hide && (val || isAddingRecipe));
  // The row object itself is kept, as the list below leaves it out by identity. If there is no
  // lead, nothing is left out there.
  const lead = isREF || props.hideNoteHeader ? shown.find(({ type }) => type === 'NOTE') : undefined;
  // Compared with undefined so that a step with the number 0 would still get its title.
  const hasTitle = !props.hideStep && stepIndex !== undefined;

  function drawRow(row: CardRow, index: number) {
    const { type, val } = row;
    const look = looks[type];
    // A type without a look isn't drawn: a refrigerator's power or program gives nothing, even if
    // it has a value.
    if (!look) return null;
    // `look.text` is called only for rows with a value, so the looks needn't handle empty ones.
    const text = val ? look.text(row) : translate(unsetTexts[type] ?? 'OWN_RECIPES.CHOOSE');
    return (
      <Fragment key={type}>
        {!props.hideDivider && (index > 0 || hasTitle || lead) && <Separator />}
        <StepRow
          icon={look.icon}
          title={translate(look.title)}
          {...(type === 'NOTE' && val ? { description: text } : { value: text })}
          onPress={props.disableTouch ? undefined : props[handlers[type]]}
          hideArrow={props.hideArrow}
          testID={`step-${stepIndex}-${type}`}
        />
      </Fragment>
    );
  }

  return (
    <CardFrame flexGrow={props.isWalkthrough ? 1 : 0} borderRadiusKey="kuv_sem_border_radius_lg">
      {videoRecipe && <StepMedia {...videoRecipe} />}
      {hasTitle && (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={52} paddingLeft={16}>
          <SectionTitle variant="title_xs">{`${titleStep} ${stepIndex}`}</SectionTitle>
          {props.canRemoveItem && props.onRemoveItem && (
            <IconButton
              iconMonochromeName="icon.cross.delete"
              accessibilityLabel={translate('OWN_RECIPES.REMOVE_STEP', { number: stepIndex })}
              onPress={props.onRemoveItem}
            />
          )}
        </Box>
      )}
      {lead && (
        <Box padding={16} paddingTop={hasTitle ? 0 : 16}>
          <Typography
            variant={isREF ? 'body_md_bold' : 'body_md_regular'}
            numberOfLines={isREF ? NOTE_LINES : undefined}
            style={props.noteStyle}
          >
            {lead.val}
          </Typography>
        </Box>
      )}
      {shown.filter((row) => row !== lead).map(drawRow)}
    </CardFrame>
  );
}
