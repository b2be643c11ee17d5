/*
 * Lays out a question's options as wrapping cards. The answer is owned by the parent: a press
 * computes a new one with `toggledOption` and hands it to `onChange`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { tasteOptions, toggledOption, type TasteField } from '../model/survey';
import { TasteCard } from './TasteCard';
import { TasteDrawing } from './TasteDrawing';

interface TasteOptionsProps {
  field: TasteField;
  /**
   * The chosen IDs, spelled exactly as in `tasteOptions`, since they are compared with case.
   */
  answer: readonly string[];
  /** The ids of options without a matching wine. */
  disabled: ReadonlySet<string>;
  /**
   * Gets the whole new answer: pressing NO_TEA after BLACK and GREEN passes just NO_TEA.
   */
  onChange: (answer: readonly string[]) => void;
}

/** The options of a question with multiple choice. */
export const TasteOptions = ({ field, answer, disabled, onChange }: TasteOptionsProps) => (
  <Box flexDirection="row" flexWrap="wrap" margin={-4}>
    {tasteOptions[field].map((option) => (
      <TasteCard
        key={option.id}
        label={translate(option.value)}
        isChosen={answer.includes(option.id)}
        disabledReason={disabled.has(option.id) ? translate('WC.TASTE.NO_WINE_FOR_IT') : undefined}
        renderDrawing={(color) => <TasteDrawing field={field} option={option} color={color} />}
        onPress={() => onChange(toggledOption(answer, option.id))}
      />
    ))}
  </Box>
);
