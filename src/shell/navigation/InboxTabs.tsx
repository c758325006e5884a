import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {ComponentType} from 'react';
import {InboxTabBar} from './InboxTabBar';
import type {PageHeaderProps} from './PageHeader';
import {type InboxTab, inboxTabs} from './routes';
import {getTabStore} from './TabModel';
import {unbuilt} from './UnbuiltPage';

const Tab = createBottomTabNavigator();

const header: PageHeaderProps = {page: 'inbox', title: 'INBOX', leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false};

const screens: Record<InboxTab, () => ComponentType> = {
  inboxSided: unbuilt(header), // TODO(messaging_screens): the two-sided conversations
  inboxNew: unbuilt(header), // TODO(messaging_screens): the requests
  halvirasInbox: unbuilt(header), // TODO(matchmaker): the matchmakers' inbox
};

const renderTabBar = () => <InboxTabBar />;

export const InboxTabs = () => (
  <Tab.Navigator
    id="InboxTabs"
    backBehavior="history"
    initialRouteName={getTabStore().inboxSelectedTab}
    screenOptions={{headerShown: false}}
    tabBar={renderTabBar}
  >
    {inboxTabs.map(name => (
      <Tab.Screen key={name} name={name} getComponent={screens[name]} />
    ))}
  </Tab.Navigator>
);
