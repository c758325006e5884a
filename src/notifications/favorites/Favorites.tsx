import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {type ListRenderItem, View} from 'react-native';
import {PullToRefresh} from '../../platform/view/PullToRefresh';
import {MiniProfileCard} from '../../profiles/peers/MiniProfileCard';
import {Empty} from '../../shell/empty/Empty';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {MainTabHeader} from '../unseen/MainTabHeader';
import {type FavoriteEntry, getFavoritesStore} from './FavoritesStore';

const getKey = ({favoriteID}: FavoriteEntry) => String(favoriteID);

/** One who left still shows, so that the member can take them off the list. */
const renderFavorite: ListRenderItem<FavoriteEntry> = ({item: {favoriteID, favoriteID_UUID}}) => (
  <MiniProfileCard userID={favoriteID} userUUID={favoriteID_UUID} shouldShow isRecommendedByHalvira={false} isMatches={false} />
);

const Gap = withLiteObserverAndTheme(function Gap({theme}) {
  return <Spacer top={4.4 * theme.unitY} />;
});

/** The last card can be scrolled clear of the tab bar. */
const End = withLiteObserverAndTheme(function End({theme}) {
  return <Spacer top={theme.getHvFooterWithMarginSize() + 4.4 * theme.unitY} />;
});

const FavoritesList = withLiteObserver(function FavoritesList() {
  const {isLoading, hasFailed, orderedFavorites, onRefresh} = getFavoritesStore();
  if (!isLoading && orderedFavorites.length === 0) return <Empty page="FAVORITES" onRetry={hasFailed ? onRefresh : undefined} />;
  return (
    <>
      <Vt7FlatList
        data={orderedFavorites}
        keyExtractor={getKey}
        renderItem={renderFavorite}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh onRefresh={onRefresh} />}
        ListHeaderComponent={Gap}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={End}
      />
      <LoadingOverlay show={isLoading} isOverContent={orderedFavorites.length > 0} />
    </>
  );
});

/** The members that this one keeps at hand, the latest first. */
export const Favorites = withLiteObserverAndTheme(function Favorites({theme}) {
  const {unitX, unitY, getHvHeaderSize} = theme;
  useFocusEffect(useCallback(() => void getFavoritesStore().initFavorites(), []));
  return (
    <FullScreenBackgroundFrame>
      <MainTabHeader title="FAVORITE" />
      <View style={{width: 108 * unitX, height: 192 * unitY - getHvHeaderSize('SOCIAL'), flexDirection: 'row', justifyContent: 'center'}}>
        <FavoritesList />
      </View>
    </FullScreenBackgroundFrame>
  );
});
