import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {ComponentType} from 'react';
import {enableScreens} from 'react-native-screens';
import {InboxTabs} from './InboxTabs';
import {MainTabBar} from './MainTabBar';
import type {PageHeaderProps} from './PageHeader';
import {type MainTab, mainTabs} from './routes';
import {getTabStore} from './TabModel';
import {unbuilt} from './UnbuiltPage';

// In a browser, only this hides the tabs that aren't open; on a phone it is so from the start.
enableScreens();

const Tab = createBottomTabNavigator();

const homeHeader: Partial<PageHeaderProps> = {leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false};

const screens: Record<MainTab, () => ComponentType> = {
  mainSearchTab: unbuilt({...homeHeader, page: 'main', title: 'MAIN_PAGE'}), // TODO(search): the home feed
  inbox: () => InboxTabs,
  favorites: unbuilt({...homeHeader, page: 'favorites', title: 'FAVORITE'}), // TODO(notifications): the favorites
  halvirasServices: unbuilt({...homeHeader, page: 'halvirasServices', title: 'HALVIRAS_SERVICES'}), // TODO(matchmaker): the services
};

const renderTabBar = () => <MainTabBar />;

export const MainTabs = () => (
  <Tab.Navigator
    backBehavior="history"
    initialRouteName={getTabStore().selectedTab}
    screenOptions={{headerShown: false}}
    tabBar={renderTabBar}
  >
    {mainTabs.map(name => (
      <Tab.Screen key={name} name={name} getComponent={screens[name]} />
    ))}
  </Tab.Navigator>
);
