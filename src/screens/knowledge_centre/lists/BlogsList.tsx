import { useRoute } from '@react-navigation/native';
import { useSelector } from '../../../core/store/hooks';
import { ContentList } from './ContentList';

/** The list of the category whose path is the route's name. */
export function BlogsList() {
  const { name } = useRoute();
  const category = useSelector(({ Blacklist }) => Blacklist.KCCategories.find(({ path }) => path === name));
  return category ? (
    <ContentList name={name} contentType={category.contentType} common={{ content_type_id: category.ContentTypeID }} />
  ) : null;
}
