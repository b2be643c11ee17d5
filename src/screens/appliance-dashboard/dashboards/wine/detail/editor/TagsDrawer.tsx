/*
 * Lets the person choose tags in a drawer, which passes the selection being tried to `TagEditor`
 * and has `setTags` as its confirm handler. The tags on offer are read from the store.
 */
import { useEffect } from 'react';
import { TagEditor } from '@/_shared/blocks/choices/TagEditor';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { getTags } from '../../state/wineSelectors';

const { actions } = wineCellarSlice;

interface TagsDrawerProps {
  visible: boolean;
  tags: readonly string[];
  setTags: (tags: readonly string[]) => void;
  onClose: () => void;
}

/** Selects from the tags of this cellar's wines, or adds new ones. */
export function TagsDrawer({ visible, tags, setTags, onClose }: TagsDrawerProps) {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(getTags);
  // Runs on mounting, not on opening, as the component is also rendered while the drawer is
  // hidden. `void` drops the result of `dispatch`, since an effect may only return a cleanup
  // function.
  useEffect(() => void dispatch(actions.retrieveInventory()), [dispatch]);
  return (
    <OptionDrawer
      isVisible={visible}
      title={translate('WC.EDIT_BOTTLE.CHOOSE_TAGS')}
      value={tags}
      onConfirm={setTags}
      onClose={onClose}
    >
      {(tried = [], onChange) => <TagEditor offered={offered} tags={tried} onChange={onChange} />}
    </OptionDrawer>
  );
}
