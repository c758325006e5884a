import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {enableScreens} from 'react-native-screens';
import {MainTabBar} from './MainTabBar';
import {getScreens} from './pageTable';
import {getTabStore} from './TabStore';
import {mainTabs} from './tabs';

// In a browser, only this hides the tabs that aren't open; on a phone it is so from the start.
enableScreens();

const Tab = createBottomTabNavigator();

const renderTabBar = () => <MainTabBar />;

export const MainTabs = () => (
  <Tab.Navigator
    backBehavior="history"
    initialRouteName={getTabStore().selectedTab}
    screenOptions={{headerShown: false}}
    tabBar={renderTabBar}
  >
    {getScreens(mainTabs).map(([name, screen]) => (
      <Tab.Screen key={name} name={name} getComponent={screen} />
    ))}
  </Tab.Navigator>
);
