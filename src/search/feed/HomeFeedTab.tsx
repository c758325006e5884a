import {View} from 'react-native';
import {getVerifyEmailStore} from '../../accounts/verification/VerifyEmail';
import {Empty} from '../../shell/empty/Empty';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FeedList} from './FeedList';
import {getHomePageStore} from './HomePage';
import {MainPageHeader} from './MainPageHeader';

/** Who might fit, with tips and things to do in between. */
export const HomeFeedTab = withLiteObserverAndTheme(function HomeFeedTab({theme}) {
  const rows = getVerifyEmailStore().verificationStatus === 'PENDING' ? 177 : 184;
  return (
    <BackgroundPageFrame>
      <MainPageHeader />
      <View style={{width: 108 * theme.unitX, height: rows * theme.unitY - theme.getHvHeaderSize('SOCIAL'), alignItems: 'center'}}>
        {getHomePageStore().mainPageFeeds.length > 0 ? <FeedList /> : <Empty page="NO_MATCHES" />}
      </View>
    </BackgroundPageFrame>
  );
});
