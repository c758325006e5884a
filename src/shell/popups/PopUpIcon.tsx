import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import type {ColorName, ColorPalette} from '../../ui/theme/colors';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const colors: Partial<Record<IconName, ColorName>> = {
  CHECK: 'GREEN',
  SAVE: 'GREEN',
  RATE: 'GREEN',
  SAD_FACE: 'PURPLE',
  SHARE: 'PURPLE',
};

export const colorBySource = (icon: IconName | undefined, palette: ColorPalette) => palette[(icon && colors[icon]) ?? 'PINK'];

export const PopUpIcon = withLiteObserverAndTheme<{imageSrc?: IconName}>(function PopUpIcon({theme, imageSrc}) {
  const {childX, newHvColors} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 40 * childX, height: 40 * childX, justifyContent: 'center'}}>
      <Icon name={imageSrc ?? ''} size={36 * childX} color={colorBySource(imageSrc, newHvColors)} reversed={false} />
    </FlexBox>
  );
});
