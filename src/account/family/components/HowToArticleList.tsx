/*
 * Lists how-to articles in a titled section and reports which one was pressed.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { HowTo } from '../model/howTos';

export const HowToArticleList = ({
  articles,
  onPress,
}: {
  articles: readonly HowTo[];
  /**
   * Gets the article's id, which is also the row's key, so ids have to be unique within the list.
   * The parent decides where it leads.
   */
  onPress: (id: string) => void;
}) => (
  <PageSection title={translate('MULTI_ACCOUNT.HOW_TO_ARTICLES')}>
    <List.Item>
      {articles.map(({ id, title, text }) => (
        <Item.Semantic
          key={id}
          interactionType="navigation"
          title={title}
          description={text}
          onPress={() => onPress(id)}
        />
      ))}
    </List.Item>
  </PageSection>
);
