import {PageHeader} from '../../shell/navigation/PageHeader';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {withLiteObserver} from '../../ui/theme/observers';
import {ProfileShortcuts} from './ProfileShortcuts';

/** The own profile. */
export const Personal = withLiteObserver(function Personal() {
  return (
    <WhitePageFrame>
      <PageHeader page="personal" title="USER_PROFILE" />
      {/* TODO(profiles): the picture, which the shortcuts overlap with rounded corners; the answers, and their editing */}
      <ProfileShortcuts />
    </WhitePageFrame>
  );
});
