import { StyleSheet } from 'react-native';
import { Spoken } from '@/app/core/Spoken';
import { EmptyState, type EmptyStateProps } from './EmptyState';

interface NothingFoundProps extends EmptyStateProps {
  isShown: boolean;
}

/** Below a search field, also while there are results: only then do all screen readers tell that there are none. */
export const NothingFound = ({ isShown, ...emptyState }: NothingFoundProps) => (
  <Spoken
    role="status"
    text={isShown ? [emptyState.title, emptyState.description].filter(Boolean).join('\n') : undefined}
    style={!isShown && styles.none}
  >
    {isShown && <EmptyState {...emptyState} />}
  </Spoken>
);

const styles = StyleSheet.create({ none: { position: 'absolute' } });
