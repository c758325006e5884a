import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {SectionTitle} from '../header/SectionTitle';
import {getPersonalStore} from '../own/PersonalStore';

/** Stands above the first answer. */
export const MoreAboutMeLabel = withLiteObserver(function MoreAboutMeLabel() {
  return getPersonalStore().isEditing ? null : <SectionTitle>{AppTranslations.get('MORE_ABOUT_ME')}</SectionTitle>;
});
