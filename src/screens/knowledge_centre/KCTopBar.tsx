import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { useLook } from '../../theme/useLook';
import { CategoryChips } from './CategoryChips';
import { useListState } from './lists/useListState';

/** Header and chips. They search and sort the list below them. */
export function KCTopBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const categories = useSelector(({ Blacklist }) => Blacklist.KCCategories);
  const path = state.routes[state.index].name;
  const category = categories.find(tab => tab.path === path);
  const { isSearchVisible, isSearching, set } = useListState(path);

  const closeSearch = () => set({ isSearchVisible: false, searchText: '' });
  // However the client leaves a list, he finds the whole of it when he comes back.
  useEffect(() => closeSearch, [path]);

  return (
    <>
      <DefaultHeader
        label={category?.label ?? t(i18Key.KNOWLEDGE_CENTER)}
        handleBack={() => (category ? navigation.navigate('KCAll') : pop())}
        isSearchIcon={category && IMAGES.SEARCH}
        onSearch={() => set({ isSearchVisible: true })}
        customSearchIconStyles={{ tintColor: theme.fontColor }}
        isRightIcon={category && IMAGES.SORT_AZ}
        rightLabel={t(i18Key.SORT_BY_FILTER)}
        onNavigateTo={() => set({ isSortVisible: true })}
        customRightIconStyles={{ tintColor: theme.fontColor }}
        isSearchVisible={isSearchVisible}
        isSearching={isSearching}
        onChangeSearchText={searchText => set({ searchText })}
        onSubmitPressSearch={Keyboard.dismiss}
        onCloseSearch={closeSearch}
      />
      <CategoryChips
        categories={categories}
        active={path}
        onPress={chosen => {
          closeSearch();
          navigation.navigate(chosen);
        }}
      />
    </>
  );
}
