import { use, useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { i18n, useTranslation } from '../../i18n';
import { CONST } from '../constants';
import { DefaultHeader } from '../controls/DefaultHeader';
import { DropdownField } from '../controls/DropdownField';
import { RadioButton } from '../controls/RadioButton';
import { RefreshScroll } from '../controls/RefreshScroll';
import { RootView } from '../controls/RootView';
import { Tabbar } from '../controls/Tabbar';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { Popup } from '../Popup';
import { ThemeContext } from '../ThemeContext';
import { Buttons } from './Buttons';
import { Dialogs } from './Dialogs';
import { Figures } from './Figures';
import { Inputs } from './Inputs';
import { Row } from './Row';
import { Waiting } from './Waiting';

/** Every control in its states, for whoever looks for one or changes one. Only development builds have this page. */
export function Gallery() {
  const { dark, toggle } = use(ThemeContext);
  const [loading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    setTimeout(setLoading, 2000, false);
  };

  return (
    <RootView loading={loading}>
      <Header />
      <RefreshScroll refreshing={false} onRefresh={load} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Row>
          <RadioButton ButtonText="Light" isSelected={!dark} onPress={() => toggle(false, false)} />
          <RadioButton ButtonText="Dark" isSelected={dark} onPress={() => toggle(true, false)} />
        </Row>
        <Languages />
        <Buttons />
        <Inputs />
        <Dialogs />
        <Figures />
        <Waiting />
      </RefreshScroll>
      <Tabs />
    </RootView>
  );
}

function Header() {
  const { theme } = use(ThemeContext);
  const [searches, setSearches] = useState(false);
  const tint = { tintColor: theme.fontColor };
  return (
    <DefaultHeader
      label="Gallery"
      navigation={{ pop: () => Popup.success('Back') }}
      isSearchIcon={IMAGES.SEARCH}
      isFilterIcon={IMAGES.SORT}
      isRightIcon={IMAGES.SHARE}
      rightLabel="Share"
      onSearch={() => setSearches(true)}
      onFilter={() => Popup.success('Filter')}
      onNavigateTo={() => Popup.success('Share')}
      isSearchVisible={searches}
      isSearching
      onCloseSearch={() => setSearches(false)}
      customSearchIconStyles={tint}
      customFilterIconStyles={tint}
      customRightIconStyles={tint}
    />
  );
}

function Languages() {
  const { i18n: current } = useTranslation();
  return (
    <DropdownField
      label="Language"
      dropdownData={Object.values(CONST.LANGUAGES)}
      labelField="LABEL"
      valueField="CODE"
      selectedValue={current.language ?? 'en'}
      onSelecteValue={code => void i18n.changeLanguage(code)}
    />
  );
}

const Tabs = () => {
  const routes = ['Home', 'Discover', 'Calculator', 'Profile'].map(name => ({ key: name, name }));
  const descriptors = Object.fromEntries(routes.map(({ name }) => [name, { options: { tabBarLabel: name } }]));
  const group = { state: { routes, index: 0 }, descriptors } as unknown as ComponentProps<typeof Tabbar>;
  return <Tabbar {...group} />;
};

const styles = StyleSheet.create({ page: { gap: Matrics.ms(24), padding: Matrics.ms(16) } });
