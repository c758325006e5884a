import {Icon} from '../icons/Icon';
import {FlexBox} from '../layout/FlexBox';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import {AdvancedSelectTexts} from './AdvancedSelectTexts';
import type {ButtonProps} from './ButtonProps';

export const AdvancedSelectButton = withLiteObserverAndTheme<ButtonProps>(function AdvancedSelectButton({
  theme,
  onPress,
  text,
  ADVANCED_SELECT,
}) {
  const {childX, childY, newHvColors} = theme;
  const {pickedAnswer = '', state = 'ENABLE'} = ADVANCED_SELECT ?? {};
  const isAvailable = state !== 'DISABLED';
  const size = {width: 99 * childX, minHeight: 16 * childY, justifyContent: 'center'} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{...size, borderRadius: 10 * childX, backgroundColor: newHvColors.WHITE}}>
      <TouchableBox
        disabled={!isAvailable}
        onPress={() => isAvailable && onPress?.()}
        style={{...size, flexDirection: 'row', alignItems: 'center'}}
      >
        <FlexBox fDirection="row" fAlign="center" style={{width: 90.2 * childX, minHeight: 13.8 * childY}}>
          <Icon name="ARROW_RIGHT" size={6.6 * childX} color={isAvailable ? newHvColors.NAVY : newHvColors.GRAY_TEXT} reversed />
          <AdvancedSelectTexts text={text} pickedAnswer={pickedAnswer} isAvailable={isAvailable} isSelected={state === 'SELECTED'} />
        </FlexBox>
      </TouchableBox>
    </FlexBox>
  );
});
