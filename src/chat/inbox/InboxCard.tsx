import type {ReactElement} from 'react';
import {View} from 'react-native';
import {type DateTextByLanguage} from '../../i18n/time/dateTexts';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type InboxCardProps = {
  picture: ReactElement;
  title: ReactElement;
  preview: ReactElement;
  time: DateTextByLanguage;
  isSelected?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

export const getInboxCardHeight = ({childY}: {childY: number}) => 18 * childY;

export const InboxCard = withLiteObserverAndTheme<InboxCardProps>(function InboxCard({theme, picture, title, preview, time, ...card}) {
  const {unitX, unitY, childY, newHvColors} = theme;
  const {isSelected = false, onPress, onLongPress} = card;
  return (
    <TouchableBox onPress={() => onPress()} onLongPress={onLongPress && (() => onLongPress())} accessibilityState={{selected: isSelected}}>
      <FlexBox
        fDirection="row"
        fAlign="center"
        style={{
          width: 99.1 * unitX,
          height: getInboxCardHeight(theme),
          justifyContent: 'space-between',
          paddingVertical: 2 * childY,
          paddingHorizontal: 2 * unitX,
          borderWidth: 0.3 * unitX,
          borderRadius: 10 * childY,
          borderColor: isSelected ? newHvColors.PINK : newHvColors.WHITE,
          backgroundColor: isSelected ? newHvColors.BLUSH_PINK : newHvColors.WHITE,
        }}
      >
        <View style={{width: 15 * unitX}}>
          <ThemedText fontSize={3.3} fontFamily="REGULAR" textAlign="center" numberOfLines={1} color={newHvColors.NAVY}>
            {TimeHelpers.getMessageDateAccordingToLanguage(time)}
          </ThemedText>
        </View>
        <FlexBox fDirection="column" fAlign="flex-end" style={{width: 62 * unitX, height: 12 * unitY, justifyContent: 'space-between'}}>
          {title}
          {preview}
        </FlexBox>
        {picture}
      </FlexBox>
    </TouchableBox>
  );
});
