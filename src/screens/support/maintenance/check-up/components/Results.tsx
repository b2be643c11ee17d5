import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Accordion } from '@/_shared/kuv-ui/components/rows/Accordion';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { translate } from '@/app/core/translate';
import type { FaultCatalogue } from '@/services/model/records/FaultCatalogue';
import { resultRows } from '../model/resultRows';

interface ResultRowProps {
  title: string;
  hasFault: boolean;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Only a fault has something to explain, and opens. */
function ResultRow({ title, hasFault, isOpen, onPress, children }: ResultRowProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const header = (
    <View style={styles.header}>
      {/* With a fault the row is a button, which reads the mark out itself. */}
      <View
        accessible={!hasFault}
        role="img"
        aria-label={translate(hasFault ? 'SMART_CHECK_UP.HAS_FAULT' : 'SMART_CHECK_UP.IS_FINE')}
      >
        <IconMonochrome
          name={hasFault ? 'icon.cross.danger' : 'icon.cross.check'}
          color={hasFault ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_state_onSuccessContainer}
        />
      </View>
      <Typography variant="body_md_bold" style={styles.title}>
        {title}
      </Typography>
    </View>
  );
  return (
    <Accordion
      noBackground
      header={header}
      content={<View style={styles.content}>{children}</View>}
      hideContent={!hasFault}
      open={hasFault && isOpen}
      onPress={onPress}
    />
  );
}

interface Props {
  catalogue: FaultCatalogue;
  errorsArray: readonly string[];
  installationType?: string;
}

export function Results({ catalogue, errorsArray, installationType }: Props) {
  const [open, setOpen] = useState<readonly string[]>([]);
  const rows = resultRows(catalogue, errorsArray, installationType);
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

const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, paddingEnd: 48 },
  title: { flex: 1 },
  content: { gap: 8, paddingStart: 50, paddingEnd: 16, paddingBottom: 16 },
});
