import {useLayoutEffect} from 'react';
import type {ListRenderItem} from 'react-native';
import {RECOMMENDED_BY_HALVIRA_SEARCH_TYPES} from '../../config/constants';
import {isMet, MiniProfileCard} from '../../profiles/peers/MiniProfileCard';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {CustomCard} from './CustomCard';
import {getHomePageStore, type HomeFeedEntry, isTMatchesData, type SuggestedMember} from './HomePageStore';

const SuggestedMemberCard = withLiteObserver<SuggestedMember>(function SuggestedMemberCard({userID, userUUID, type}) {
  useLayoutEffect(() => {
    void getPeerStore(userID).getPeerIfDoesntExist(false);
  }, [userID]);
  // A member's first summary can be long in coming; until then there is nothing to show.
  if (!isMet(userID)) return null;
  return (
    <MiniProfileCard
      userID={userID}
      userUUID={userUUID}
      isRecommendedByHalvira={RECOMMENDED_BY_HALVIRA_SEARCH_TYPES.includes(type)}
      shouldShow={false}
      isMatches
    />
  );
});

/** The same card can come twice: with one key for both, a row would outlive its feed. */
export const getFeedKey = (entry: HomeFeedEntry, index: number) =>
  isTMatchesData(entry) ? `${entry.userID}` : `${entry.cardKey ?? ''} ${index}`;
export const renderFeedEntry: ListRenderItem<HomeFeedEntry> = ({item}) =>
  isTMatchesData(item) ? <SuggestedMemberCard {...item} /> : <CustomCard card={item} />;

const Gap = withLiteObserverAndTheme(function Gap({theme}) {
  return <Spacer top={4.43 * theme.unitY} />;
});

/** The last card can be scrolled clear of the tab bar. */
const End = withLiteObserverAndTheme(function End({theme}) {
  return <Spacer top={theme.getHvFooterWithMarginSize() + 4.4 * theme.unitY} />;
});

/** The suggested members with the cards between them. */
export const FeedList = withLiteObserverAndTheme(function FeedList() {
  return (
    <Vt7FlatList
      data={getHomePageStore().mainPageFeeds}
      keyExtractor={getFeedKey}
      renderItem={renderFeedEntry}
      refOfFlatlist={getHomePageStore().setHomePageListRef}
      ListHeaderComponent={Gap}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={End}
      showsVerticalScrollIndicator={false}
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={2000}
      removeClippedSubviews
      renderToHardwareTextureAndroid
    />
  );
});
