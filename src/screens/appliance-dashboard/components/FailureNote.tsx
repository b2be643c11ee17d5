import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';

export const FailureNote = ({ isVisible }: { isVisible: boolean }) => isVisible && <NotSavedNote />;
