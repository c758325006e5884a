import type {ReactNode} from 'react';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ButtonSizeName} from '../../ui/theme/ThemeData';

export const FooterButtonsContainer = withLiteObserverAndTheme<{children: ReactNode}>(function FooterButtonsContainer({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  const box = {width: 108 * unitX, height: 21 * unitY, justifyContent: 'center', backgroundColor: newHvColors.WHITE} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={box}>
      {children}
    </FlexBox>
  );
});

type Props = {
  onNextPress: () => void;
  isLoading: boolean;
  size: ButtonSizeName;
  text: TextKey;
  withPrev: boolean;
  onPrevPress?: () => void;
  isDisabled: boolean;
};

export const NextPreviousButtons = withLiteObserverAndTheme<Props>(function NextPreviousButtons({
  theme,
  onNextPress,
  isLoading,
  size,
  text,
  withPrev,
  onPrevPress,
  isDisabled,
}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 108 * unitX,
        height: 14 * unitY,
        paddingHorizontal: 4.4 * unitX,
        justifyContent: withPrev ? 'space-between' : 'center',
      }}
    >
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'ACCEPT'}}
        size={size}
        isEnabled={!isDisabled}
        isLoading={isLoading}
        text={AppTranslations.get(text)}
        onPress={onNextPress}
      />
      {withPrev && (
        <Button
          type="SECONDARY"
          size={size}
          isEnabled
          isLoading={isLoading}
          text={AppTranslations.get('THE_PREVIOUS')}
          onPress={onPrevPress}
        />
      )}
    </FlexBox>
  );
});
