import type {ReactNode} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FormErrorText} from '../../ui/fields/FormErrorText';
import {FieldArea} from '../../ui/layout/FieldArea';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ButtonsPanel} from '../forms/ButtonsPanel';
import {PublicPageHeader} from '../forms/PublicPageHeader';
import {getForgetPasswordStore} from './ForgetPasswordStore';

type Props = {isLoading: boolean; onContinue: () => unknown; onBack: () => void; children: ReactNode};

/** What the three steps to a new password have in common: the fields stand above the error. */
export const RecoveryPage = withLiteObserverAndTheme<Props>(function RecoveryPage({theme, isLoading, onContinue, onBack, children}) {
  const {unitY, newHvColors} = theme;
  return (
    <BackgroundPageFrame>
      <PublicPageHeader title={AppTranslations.get('LOGIN')} onPress={onBack} color={newHvColors.WHITE} />
      <FieldArea height={145}>
        <Spacer top={9 * unitY} />
        {children}
        <FormErrorText errorCode={getForgetPasswordStore().forgetPasswordError} />
      </FieldArea>
      <ButtonsPanel
        sendCode="NEXT"
        onSend={onContinue}
        canSend={!isLoading}
        isSending={isLoading}
        backCode="PHONE_NUMBER_CANCEL"
        onBack={onBack}
      />
    </BackgroundPageFrame>
  );
});
