import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Fence } from '../../core/navigation/Fence';
import { preload } from '../../core/navigation/preload';
import { useSelector } from '../../core/store/hooks';
import { RootView } from '../../theme/controls/RootView';
import { useLook } from '../../theme/useLook';
import { KCAll } from './KCAll';
import { KCTopBar } from './KCTopBar';
import { BlogsList } from './lists/BlogsList';

const Tab = createBottomTabNavigator();

/** What the distributor publishes: an overview, and a list of each category. */
export function KnowledgeCenter() {
  const { theme } = useLook();
  const categories = useSelector(({ Blacklist }) => Blacklist.KCCategories);
  useEffect(() => void preload('Blog'), []);

  return (
    <RootView>
      <Tab.Navigator
        initialRouteName="KCAll"
        screenOptions={{ headerShown: false, tabBarPosition: 'top', sceneStyle: { backgroundColor: theme.backgroundColor } }}
        screenLayout={({ children }) => <Fence>{children}</Fence>}
        tabBar={props => <KCTopBar {...props} />}>
        <Tab.Screen name="KCAll" component={KCAll} />
        {categories.map(({ path }) => (
          <Tab.Screen key={path} name={path} component={BlogsList} />
        ))}
      </Tab.Navigator>
    </RootView>
  );
}
