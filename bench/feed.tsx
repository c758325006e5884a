import type {ComponentType} from 'react';
import {FlatList} from 'react-native';
import {PrivateAPIAdapter} from '../src/core/api/PrivateAPIAdapter';
import {defaultProfileData, getUserProfileData} from '../src/core/records/ProfileRecord';
import {getPeerStore} from '../src/profiles/peers/PeerStore';
import {FeedList, getFeedKey, renderFeedEntry} from '../src/search/feed/FeedList';
import {getHomePageStore} from '../src/search/feed/HomePageStore';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';

const description = 'I teach physics and still get excited about a good experiment. '.repeat(3);
const silence = async () => undefined;

/** The home feed of so many members, and the framework's own list with the same cards. */
export const createFeeds = (count: number): {ours: ComponentType; bare: ComponentType} => {
  Object.assign(PrivateAPIAdapter, {getPeerFullData: silence, getPeerAlbum: silence});
  const members = Array.from({length: count}, (_, index) => ({userID: 5000 + index, userUUID: `bench-${index}`, type: 'USER'}));
  getHomePageStore().setFeed(members, []);
  for (const [index, {userID}] of members.entries()) {
    const known = {user_id: userID, username: `Row ${index}`, gender: 'f', description, description_status: 'APPROVED'};
    getPeerStore(userID).setPeerProfile(getUserProfileData({...defaultProfileData, ...known}));
  }
  return {
    ours: () => (
      <ThemeProvider themeValue={getTheme().getThemeData}>
        <FeedList />
      </ThemeProvider>
    ),
    bare: () => (
      <ThemeProvider themeValue={getTheme().getThemeData}>
        <FlatList
          data={getHomePageStore().mainPageFeeds}
          keyExtractor={getFeedKey}
          renderItem={renderFeedEntry}
          initialNumToRender={2}
          maxToRenderPerBatch={1}
          updateCellsBatchingPeriod={2000}
        />
      </ThemeProvider>
    ),
  };
};
