import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {useCoverName} from '../../shell/popups/Cover';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAlbumStoreState} from './AlbumStoreState';

type Props = {
  onPress: () => void;
  /** Only for the member's own pictures. */
  onDelete?: () => void;
  showAddPicture: boolean;
};

const AlbumHeaderActions = withLiteObserverAndTheme<Omit<Props, 'onPress'>>(function AlbumHeaderActions({theme, onDelete, showAddPicture}) {
  const {unitX, childX, childY, newHvColors} = theme;
  const {isAddPictureEnabled, setAddPictureExpended} = getAlbumStoreState();
  const area = {width: 8 * childX, height: 8 * childY, alignItems: 'center', justifyContent: 'center'} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 30 * unitX, justifyContent: 'space-evenly'}}>
      {onDelete && (
        <TouchableBox accessibilityLabel={AppTranslations.get('DELETE')} onPress={onDelete} style={area}>
          <Icon name="DELETE" size={7 * childX} color={newHvColors.PINK} reversed={false} />
        </TouchableBox>
      )}
      {showAddPicture && (
        <TouchableBox
          accessibilityLabel={AppTranslations.get('ADD_PHOTO')}
          disabled={!isAddPictureEnabled}
          onPress={() => setAddPictureExpended(true)}
          style={area}
        >
          <Icon
            name="CAMERA"
            size={7 * childX}
            color={isAddPictureEnabled ? newHvColors.PURPLE : newHvColors.VIP_PURPLE}
            reversed={false}
          />
        </TouchableBox>
      )}
    </FlexBox>
  );
});

export const AlbumHeader = withLiteObserverAndTheme<Props>(function AlbumHeader({theme, onPress, ...actions}) {
  const {unitX, newHvColors} = theme;
  const height = theme.getHvHeaderSize('SOCIAL');
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      shadow="MIN-HIGH"
      style={{width: 108 * unitX, height, justifyContent: 'space-between', backgroundColor: newHvColors.WHITE}}
    >
      <AlbumHeaderActions {...actions} />
      <View id={useCoverName()} style={{maxWidth: 70 * unitX}}>
        <ThemedText role="heading" fontSize={5.5} fontFamily="REGULAR" color={newHvColors.PURPLE} numberOfLines={1}>
          {AppTranslations.get('PHOTOS_TITLE')}
        </ThemedText>
      </View>
      <FlexBox fDirection="column" fAlign="flex-end" style={{width: 30 * unitX}}>
        <BackArrowButton onPress={onPress} headerSize={height} color={newHvColors.PURPLE} />
      </FlexBox>
    </FlexBox>
  );
});
