import {Icon} from '../icons/Icon';
import {FlexBox} from '../layout/FlexBox';
import {Spacer} from '../layout/Spacer';
import {ThemedText} from '../layout/ThemedText';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';

export const PremiumButton = withLiteObserverAndTheme<ButtonProps>(function PremiumButton({theme, onPress, text, PREMIUM}) {
  const {childX, childY, newHvColors} = theme;
  const {pickedAnswer = '', icon = 'CANCEL', state = 'ENABLE'} = PREMIUM ?? {};
  const color = state === 'SELECTED' ? newHvColors.PURPLE : newHvColors.GOLD;
  const size = {width: 99 * childX, height: 16 * childY, justifyContent: 'center'} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{...size, borderRadius: 10 * childX, backgroundColor: newHvColors.LIGHT_GOLD}}>
      <TouchableBox onPress={() => onPress?.()} style={{...size, flexDirection: 'row', alignItems: 'center'}}>
        <FlexBox fDirection="row" fAlign="center" style={{width: 90.2 * childX, height: 13.8 * childY, justifyContent: 'space-between'}}>
          <FlexBox fDirection="column" fAlign="center" style={{width: 5 * childX, height: 14 * childY, justifyContent: 'center'}}>
            <Icon name="ARROW_RIGHT" size={7 * childX} color={color} reversed />
          </FlexBox>
          <FlexBox fDirection="row" fAlign="center">
            <FlexBox fDirection="column" fAlign="flex-end" style={{width: 68 * childX, height: 14 * childY, justifyContent: 'center'}}>
              <ThemedText fontSize={5} fontFamily="SEMI-BOLD" color={color} textAlign="center" numberOfLines={1}>
                {text}
              </ThemedText>
              <ThemedText fontSize={3.3} fontFamily="REGULAR" color={color} textAlign="center" numberOfLines={1}>
                {pickedAnswer}
              </ThemedText>
            </FlexBox>
            <Spacer left={2.2 * childX} />
            <Icon name={icon} size={14 * childX} color={color} reversed={false} />
          </FlexBox>
        </FlexBox>
      </TouchableBox>
    </FlexBox>
  );
});
