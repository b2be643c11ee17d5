/*
 * Renders sections of fields from a record of texts and reports edits upwards, without keeping any
 * text itself. Days and weights become rows that open one shared drawer, while texts and choices
 * are inputs below those rows. The only state is which field was opened last and whether its
 * drawer is visible.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import {
  dueAgainText,
  fieldsShown,
  fieldText,
  type PetField,
  type PetFieldSection,
  type PetTexts,
} from './model/PetField';
import { PetChoiceInput } from './PetChoiceInput';
import { PetFieldDrawer } from './PetFieldDrawer';

interface PetFieldsProps {
  /**
   * A section's React key is the name of its first shown field, so two sections must not start
   * with the same name.
   */
  sections: readonly PetFieldSection[];
  texts: PetTexts;
  /**
   * Receives just the edited field, such as { breed: 'Beagle' }, so the receiver has to merge it
   * into the other texts.
   */
  onChange: (changed: PetTexts) => void;
}

/**
 * Used both directly and negated to divide a section, so a field appears either as a row or as an
 * input.
 */
const opensDrawer = ({ kind }: PetField) => kind === 'day' || kind === 'weight';

function PetInput({ field, value, onChange }: { field: PetField; value: string; onChange: (text: string) => void }) {
  const title = translate(field.title);
  if (field.kind === 'choice') {
    return <PetChoiceInput inputTitle={title} choices={field.choices} selectedItem={value} onChooseItem={onChange} />;
  }
  // Days and weights are filtered out before this component. The check also narrows the type, so
  // that the keyboard props can be read from the field.
  if (field.kind !== 'text') return null;
  const { autoCapitalize, keyboardType, maxLength, multiline, name } = field;
  const keyboard = { autoCapitalize, keyboardType, maxLength, multiline };
  return <TextField {...keyboard} label={title} value={value} onChange={onChange} testID={`field-${name}`} />;
}

/** The editable fields of a pet. Some are edited in place, others in a drawer. */
export function PetFields({ sections, texts, onChange }: PetFieldsProps) {
  // Keeps the field while its drawer slides out.
  const [opened, setOpened] = useState<PetField>();
  // Closing resets this flag but not the opened field, which stays until another row is pressed.
  const [isOpen, setIsOpen] = useState(false);
  const open = (field: PetField) => {
    setOpened(field);
    setIsOpen(true);
  };
  // Worked out from the current texts at each render, so an answer can show or hide another field
  // at once. Nothing here clears the text of a field that gets hidden.
  const shown = sections.map(({ title, fields }) => ({ title, fields: fieldsShown(fields, texts) }));
  return (
    <>
      {shown.map(({ title, fields }) => (
        <PageSection key={fields[0]?.name} title={title && translate(title)}>
          {fields.some(opensDrawer) && (
            <List.Item>
              {fields.filter(opensDrawer).map((field) => (
                <Item.Semantic
                  key={field.name}
                  title={translate(field.title)}
                  description={dueAgainText(field, texts)}
                  interactionType="navigation"
                  feedback={{ label: fieldText(field, texts) || translate('PET.EDIT_PET.NOT_SET') }}
                  onPress={() => open(field)}
                  testID={`field-${field.name}`}
                />
              ))}
            </List.Item>
          )}
          <Box gap={16}>
            {fields
              .filter((field) => !opensDrawer(field))
              .map((field) => (
                <PetInput
                  key={field.name}
                  field={field}
                  value={texts[field.name] ?? ''}
                  onChange={(text) => onChange({ [field.name]: text })}
                />
              ))}
          </Box>
        </PageSection>
      ))}
      {opened && (
        <PetFieldDrawer
          key={opened.name}
          field={opened}
          value={texts[opened.name] ?? ''}
          isVisible={isOpen}
          onConfirm={(text) => onChange({ [opened.name]: text })}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
