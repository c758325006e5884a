import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {ZoomableView} from '../../ui/pictures/ZoomableView';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {useCoverName} from './Cover';
import {getModalStore} from './ModalStore';
import {getTapArea} from './tapArea';

type HeaderProps = {nameToDisplay: string; createdOnRendered: string};

const NameAndTime = withLiteObserverAndTheme<HeaderProps>(function NameAndTime({theme, nameToDisplay, createdOnRendered}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <View style={{height: 21 * unitY, justifyContent: 'center', right: 3 * unitX}}>
      <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" color={newHvColors.NAVY} numberOfLines={1}>
        {nameToDisplay}
      </ThemedText>
      <ThemedText fontSize={3.8} fontFamily="REGULAR" textAlign="right" color={newHvColors.NAVY} numberOfLines={1}>
        {createdOnRendered}
      </ThemedText>
    </View>
  );
});

const ViewerHeader = withLiteObserverAndTheme<HeaderProps>(function ViewerHeader({theme, ...sender}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, height: 21 * unitY, justifyContent: 'flex-end'}}>
      <NameAndTime {...sender} />
      <BackArrowButton onPress={getModalStore().closePopUp} headerSize={21 * unitY} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});

type ViewerProps = HeaderProps & {imageUrl: string};

const PictureViewer = withLiteObserverAndTheme<ViewerProps>(function PictureViewer({theme, imageUrl, ...sender}) {
  const {unitX, unitY, newHvColors, getHvHeaderSize} = theme;
  const pictureSize = {width: 108 * unitX, height: 108 * unitY};
  return (
    <FlexBox
      id={useCoverName()}
      aria-label={AppTranslations.get('IMAGE_MESSAGE')}
      fDirection="column"
      fAlign="center"
      style={{width: 108 * unitX, height: 192 * unitY, justifyContent: 'space-between', backgroundColor: newHvColors.BACKGROUND}}
    >
      <ViewerHeader {...sender} />
      <View {...getTapArea()}>
        <ZoomableView style={pictureSize}>
          <Vt7Image source={{uri: imageUrl}} resizeMode="contain" style={pictureSize} />
        </ZoomableView>
      </View>
      <View style={{width: 108 * unitX, height: getHvHeaderSize('SOCIAL')}} />
    </FlexBox>
  );
});

export const ImageModal = withLiteObserver(function ImageModal() {
  const {modalImageUrl, modalImageUserName, modalImageTime} = getModalStore();
  return <PictureViewer imageUrl={modalImageUrl} nameToDisplay={modalImageUserName} createdOnRendered={modalImageTime} />;
});
