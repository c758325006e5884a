import {View} from 'react-native';
import {getVerifyEmailStore} from '../../accounts/verification/VerifyEmailStore';
import {Empty} from '../../shell/empty/Empty';
import {getGlobalStore} from '../../shell/GlobalStore';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {openSearchPreferences} from '../preferences/preferencesSteps';
import {FeedList} from './FeedList';
import {getHomePageStore} from './HomePageStore';
import {MainPageHeader} from './MainPageHeader';
import {refreshMatches} from './refreshMatches';

const openPreferences = () => openSearchPreferences('PREFERENCES');

/** A first search can outlast the cover that lies over all pages. */
const Nobody = withLiteObserver(function Nobody() {
  const {isSearching, hasFailed} = getHomePageStore();
  if (isSearching) return <LoadingOverlay show={!getGlobalStore().isAppLoading} />;
  return <Empty page="NO_MATCHES" onPress={openPreferences} onRetry={hasFailed ? refreshMatches : undefined} />;
});

/** Who might fit, with tips and things to do in between. */
export const HomeFeedTab = withLiteObserverAndTheme(function HomeFeedTab({theme}) {
  const rows = getVerifyEmailStore().verificationStatus === 'PENDING' ? 177 : 184;
  return (
    <BackgroundPageFrame>
      <MainPageHeader />
      <View style={{width: 108 * theme.unitX, height: rows * theme.unitY - theme.getHvHeaderSize('SOCIAL'), alignItems: 'center'}}>
        {getHomePageStore().mainPageFeeds.length > 0 ? <FeedList /> : <Nobody />}
      </View>
    </BackgroundPageFrame>
  );
});
