import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {type PopupText, PopupTranslations} from '../../i18n/PopupTranslations';
import {useCoverName} from '../../shell/popups/Cover';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {type ImageName, vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getRateUsStore} from './RateUsStore';

type ThumbProps = {status: 'THUMBS_DOWN_ACTIVE' | 'THUMBS_UP_ACTIVE'; label: PopupText; pictures: [chosen: ImageName, other: ImageName]};

const Thumb = withLiteObserverAndTheme<ThumbProps>(function Thumb({theme, status, label, pictures: [chosen, other]}) {
  const {thumbsStatus, setThumbsStatus} = getRateUsStore();
  const isChosen = thumbsStatus === status;
  const edge = 22 * theme.childX;
  return (
    <TouchableBox
      accessibilityLabel={PopupTranslations.get(label)}
      accessibilityState={{selected: isChosen}}
      onPress={() => setThumbsStatus(status)}
    >
      <Vt7Image source={vt7Images[isChosen ? chosen : other]} style={{width: edge, height: edge}} />
    </TouchableBox>
  );
});

/** Does the member like the application? */
export const RateUsModal = withLiteObserverAndTheme(function RateUsModal({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {thumbsStatus, isLoading, submitButtonThumbsPage} = getRateUsStore();
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      shadow="LOW"
      style={{
        width: 92 * childX,
        paddingVertical: 9 * childY,
        gap: 7 * childY,
        borderRadius: 5 * childX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <View id={useCoverName()}>
        <ThemedText
          fontSize={5.5}
          fontFamily="BOLD"
          color={newHvColors.NAVY}
          textAlign="center"
          numberOfLines={2}
          style={{width: 80 * childX}}
        >
          {PopupTranslations.get('POP_UP_RATE_US')}
        </ThemedText>
      </View>
      <FlexBox fDirection="row" fAlign="center" style={{gap: 12 * childX}}>
        <Thumb status="THUMBS_DOWN_ACTIVE" label="POP_UP_RATE_US_NO" pictures={['ThumbsDownActive', 'ThumbsDownInactive']} />
        <Thumb status="THUMBS_UP_ACTIVE" label="POP_UP_RATE_US_YES" pictures={['ThumbsUpActive', 'ThumbsUpInactive']} />
      </FlexBox>
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'ACCEPT'}}
        size="NEW_SMALL"
        isEnabled={!isLoading && thumbsStatus !== 'NONE'}
        isLoading={isLoading}
        text={AppTranslations.get('NEXT')}
        onPress={submitButtonThumbsPage}
      />
    </FlexBox>
  );
});
