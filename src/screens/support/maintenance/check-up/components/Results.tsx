/*
 * Lists the outcome of a check-up as a card of rows that unfold. `resultRows` combines the
 * catalogue, the present fault codes and the installation type into rows, and `ResultRow` draws
 * them. This component holds which rows are open.
 */
import { Fragment, useState } from 'react';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { translate } from '@/app/core/translate';
import type { FaultCatalogue } from '@/services/model/records/FaultCatalogue';
import { resultRows } from '../model/resultRows';
import { ResultRow } from './ResultRow';

interface Props {
  catalogue: FaultCatalogue;
  errorsArray: readonly string[];
  /**
   * Passed on to `resultRows`, where it affects how faults of a catalogue with categories are
   * grouped.
   */
  installationType?: string;
}

/**
 * A fault's own title is left out when it equals the row's, so that the same heading doesn't
 * appear twice. Codes are shown in capitals, but keep their original form as React keys.
 */
export function Results({ catalogue, errorsArray, installationType }: Props) {
  // Holds row keys rather than positions, so the open rows stay the right ones if the list
  // changes. Several can be open at once.
  const [open, setOpen] = useState<readonly string[]>([]);
  const rows = resultRows(catalogue, errorsArray, installationType);
  // Without rows there's no card, rather than an empty one.
  if (rows.length === 0) return null;
  return (
    <CardView testID="results">
      {rows.map(({ key, title, faults }) => (
        <ResultRow
          key={key}
          title={translate(title)}
          hasFault={faults.length > 0}
          isOpen={open.includes(key)}
          onPress={() => setOpen(toggled(open, key))}
        >
          {faults.map((fault) => (
            <Fragment key={fault.errorCode}>
              {fault.title !== title && <Typography variant="body_sm_bold">{translate(fault.title)}</Typography>}
              <Typography variant="body_sm_regular">{translate(fault.description)}</Typography>
              <Remark>{translate('SMART_CHECK_UP.CODE', { code: fault.errorCode.toUpperCase() })}</Remark>
            </Fragment>
          ))}
        </ResultRow>
      ))}
    </CardView>
  );
}
