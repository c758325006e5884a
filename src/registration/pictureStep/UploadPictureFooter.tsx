import {AppTranslations} from '../../i18n/AppTranslations';
import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getUploadPictureStore} from '../../profiles/upload/UploadPictureStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FooterButtonsContainer, NextPreviousButtons} from '../frame/NextPreviousButtons';
import {onNextPress} from '../questionnaire/nextStep';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {onPreviousPressedFromDescription} from '../questionnaire/previousStep';

const addPicture = () => getAlbumStoreState().setAddPictureExpended(true);

/** Nobody has to show a picture. */
export const UploadPictureFooter = withLiteObserverAndTheme(function UploadPictureFooter({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isNextLoading, isPreviousLoading} = getPreSocialStore();
  const hasPicture = getUploadPictureStore().picturesToUpload.length > 0;
  const footer = {
    position: 'absolute',
    bottom: 0,
    width: 108 * unitX,
    height: (hasPicture ? 21 : 40.3) * unitY,
    justifyContent: 'space-between',
    backgroundColor: newHvColors.BACKGROUND,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={footer}>
      {!hasPicture && (
        <Button type="SECONDARY" size="NEW_LARGE" isEnabled isLoading={false} text={AppTranslations.get('LATER')} onPress={onNextPress} />
      )}
      <FooterButtonsContainer>
        <NextPreviousButtons
          text={hasPicture ? 'NEXT' : 'ADD_PHOTO'}
          size="NEW_MINI"
          withPrev
          isDisabled={false}
          isLoading={isNextLoading || isPreviousLoading}
          onNextPress={hasPicture ? onNextPress : addPicture}
          onPrevPress={onPreviousPressedFromDescription}
        />
      </FooterButtonsContainer>
    </FlexBox>
  );
});
