import type {ReactNode} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type ButtonProps = {isEnabled: boolean; onPress: () => void};

type FooterProps = {
  save: ButtonProps & {isLoading: boolean};
  /** Clears everything, or only what the open editor holds. */
  clear: ButtonProps & {isForAll: boolean};
  warning?: ReactNode;
};

/** The two buttons at the foot of both halves of the page, above the keyboard. */
export const SaveAndClearFooter = withLiteObserverAndTheme<FooterProps>(function SaveAndClearFooter({theme, save, clear, warning}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <AnimatedBox
      type="NONE"
      duration={0}
      iterations={1}
      avoidKeyboard
      style={{height: (warning ? 40 : 21.5) * unitY, justifyContent: 'space-between'}}
    >
      {warning}
      <FlexBox
        fDirection="row"
        fAlign="center"
        style={{
          width: 108 * unitX,
          height: 21.5 * unitY,
          padding: 4.4 * unitX,
          justifyContent: 'space-between',
          backgroundColor: newHvColors.WHITE,
        }}
      >
        <Button type="PRIMARY" PRIMARY={{subType: 'ACCEPT'}} size="NEW_MINI" text={AppTranslations.get('SAVE')} {...save} />
        <Button
          type="PRIMARY"
          PRIMARY={{subType: 'REJECT'}}
          size="NEW_MINI"
          text={AppTranslations.get(clear.isForAll ? 'CLEAR_ALL' : 'FILTER_CLEAR')}
          isEnabled={clear.isEnabled}
          onPress={clear.onPress}
        />
      </FlexBox>
    </AnimatedBox>
  );
});
