/*
 * Shows the name as a row that opens a dialog for changing it. The name belongs to the caller,
 * which receives the typed text through `onChange` and passes it back as `name`; only the dialog's
 * visibility is kept here. An empty name is replaced by a hint.
 */
import { useState } from 'react';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';

/** A schedule's name, with a dialog for changing it. */
export function NameRow({ name, onChange }: { name: string; onChange: (name: string) => void }) {
  // The dialog is mounted only while this is true, so each opening begins with a new one. Closing
  // it without confirming doesn't call `onChange`.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Item.Semantic
        title={translate('ATW.SCHEDULE.NAME')}
        description={name || translate('ATW.SCHEDULE.NAME_DESCRIPTION')}
        leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
        interactionType="navigation"
        onPress={() => setIsOpen(true)}
        testID="name"
      />
      {isOpen && (
        <NameDialog
          title={translate('ATW.SCHEDULE.NAME')}
          name={name}
          field={{ label: translate('ATW.SCHEDULE.NAME'), testID: 'name-field' }}
          button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), testID: 'confirm-name' }}
          missingText={translate('ATW.SCHEDULE.NAME_MISSING')}
          onConfirm={(typed) => {
            setIsOpen(false);
            onChange(typed);
          }}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
