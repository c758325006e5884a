import {AppTranslations} from '../../i18n/AppTranslations';
import {MainTabHeader} from '../../notifications/unseen/MainTabHeader';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getUserInboxSidedStore} from './InboxSidedStore';

const DeleteSelectedButton = withLiteObserverAndTheme(function DeleteSelectedButton({theme}) {
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('DELETE')}
      onPress={() => getUserInboxSidedStore().deleteSelectedConversations()}
      style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL'), justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name="DELETE" size={9 * theme.childX} color={theme.newHvColors.PINK} reversed={false} />
    </TouchableBox>
  );
});

/** While conversations are being selected, only deleting them is offered. */
export const InboxHeader = ({isSelecting = false}: {isSelecting?: boolean}) =>
  isSelecting ? (
    <PageHeader title="INBOX" leftButtons={null} rightButtons={<DeleteSelectedButton />} isDynamic={false} />
  ) : (
    <MainTabHeader title="INBOX" />
  );
