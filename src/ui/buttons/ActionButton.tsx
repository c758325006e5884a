import {View} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {FlexBox} from '../layout/FlexBox';
import {Vt7Image} from '../pictures/Vt7Image';
import {type ImageName, vt7Images} from '../pictures/vt7Images';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonSizeName} from '../theme/ThemeData';
import {ButtonBox} from './ButtonBox';
import {ButtonLabel} from './ButtonLabel';
import type {ButtonProps} from './ButtonProps';
import {getOutline} from './SecondaryButton';

/** Widths in `childX` by button size. */
const columns: Record<ButtonSizeName, {label: number; slot: number; picture: number}> = {
  NEW_LARGE: {label: 79, slot: 7, picture: 7},
  NEW_MEDIUM: {label: 70, slot: 7, picture: 7},
  NEW_SMALL: {label: 60, slot: 7, picture: 7},
  NEW_MINI: {label: 27, slot: 6, picture: 4},
};

const ActionIcon = withLiteObserverAndTheme<ButtonProps & {pictureSize: number}>(function ActionIcon({
  theme,
  isEnabled,
  ACTION,
  pictureSize,
}) {
  const {icon, iconColor = '', iconSrc} = ACTION ?? {};
  if (!icon) return null;
  if (iconSrc === 'SVG') {
    const color = isEnabled ? iconColor : theme.newHvColors.GRAY_TEXT;
    return <Icon name={icon as IconName} size={7 * theme.childX} color={color} reversed={false} />;
  }
  if (iconSrc !== 'IMAGE') return null;
  return <Vt7Image source={vt7Images[icon as ImageName]} resizeMode="contain" style={{width: pictureSize, height: pictureSize}} />;
});

export const ActionButton = withLiteObserverAndTheme<ButtonProps>(function ActionButton({theme, ...button}) {
  const {childX, childY, newHvColors} = theme;
  const {PURPLE, GRAY_TEXT} = newHvColors;
  const {label, slot, picture} = columns[button.size ?? 'NEW_MINI'] ?? columns.NEW_MINI;
  const slotSize = {width: slot * childX, height: 11 * childY};
  const labelBox = {width: label * childX, height: 10 * childY, justifyContent: 'center'} as const;
  const content = <ButtonLabel {...button} color={button.isEnabled ? PURPLE : GRAY_TEXT} loadingColor={PURPLE} />;
  return (
    <ButtonBox {...button} style={{...getOutline(theme), flexDirection: 'row'}}>
      {button.isLoading ? (
        content
      ) : (
        <>
          <View style={slotSize} />
          <FlexBox fDirection="column" fAlign="center" style={labelBox}>
            {content}
          </FlexBox>
          <FlexBox fDirection="column" fAlign="center" style={{...slotSize, justifyContent: 'center'}}>
            <ActionIcon {...button} pictureSize={picture * childX} />
          </FlexBox>
        </>
      )}
    </ButtonBox>
  );
});
