import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {LegalFooter} from './LegalFooter';

type Props = {
  sendCode: TextKey;
  onSend: () => void;
  canSend?: boolean;
  isSending?: boolean;
  backCode: TextKey;
  onBack: () => void;
  isBackBusy?: boolean;
  hasFooter?: boolean;
};

/** The white foot of a form, with the ways on and back: it slides in, and stays above the keyboard. */
export const ButtonsPanel = withLiteObserverAndTheme<Props>(function ButtonsPanel({
  theme,
  sendCode,
  onSend,
  canSend = true,
  isSending,
  backCode,
  onBack,
  isBackBusy = false,
  hasFooter = true,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const panel = {
    width: 108 * unitX,
    height: 31.5 * unitY,
    backgroundColor: newHvColors.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={200} iterations={1} avoidKeyboard style={panel}>
      <FlexBox fDirection="row" fAlign="center" style={{width: 99 * unitX, justifyContent: 'space-between'}}>
        <Button
          type="SECONDARY"
          size="NEW_MINI"
          isEnabled={!isBackBusy}
          isLoading={isBackBusy}
          text={AppTranslations.get(backCode)}
          onPress={onBack}
        />
        <Button
          type="PRIMARY"
          PRIMARY={{subType: 'ACCEPT'}}
          size="NEW_MINI"
          isEnabled={canSend}
          isLoading={isSending}
          text={AppTranslations.get(sendCode)}
          onPress={onSend}
        />
      </FlexBox>
      {hasFooter && (
        <>
          <Spacer top={4.4 * unitY} />
          <LegalFooter contactOrPrivacy="CONTACT" />
        </>
      )}
    </AnimatedBox>
  );
});
