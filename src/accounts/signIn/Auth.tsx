import {useEffect} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getGlobalStore} from '../../shell/GlobalStore';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAuthStore} from '../AuthStore';

/** Does the visitor have an account? */
export const Auth = withLiteObserverAndTheme(function Auth({theme}) {
  const {unitY, childX, childY, newHvColors} = theme;
  const {newUserRegister, oldUserLogin} = getAuthStore();
  const logoSize = {width: 70 * childX, height: 70 * childY};
  useEffect(() => {
    void getGlobalStore().resetEverything();
  }, []);
  return (
    <WhitePageFrame>
      <Spacer top={27 * childY} />
      <FlexBox fDirection="column" fAlign="center" style={{height: 69 * unitY}}>
        <FlexBox
          fDirection="column"
          fAlign="center"
          style={{...logoSize, borderRadius: 35 * childX, backgroundColor: newHvColors.GREEN, overflow: 'hidden'}}
        >
          <Vt7Image source={vt7Images.halviraIcon} style={logoSize} />
        </FlexBox>
      </FlexBox>
      <FlexBox fDirection="column" fAlign="center" style={{height: 36 * unitY, justifyContent: 'center'}}>
        <ThemedText
          fontSize={5.5}
          fontFamily="REGULAR"
          color={newHvColors.NAVY}
          textAlign="center"
          numberOfLines={2}
          style={{width: 99 * childX, maxHeight: 40 * childY}}
        >
          {AppTranslations.get('REGISTER_OR_LOGIN_TEXT')}
        </ThemedText>
      </FlexBox>
      <FlexBox fDirection="column" fAlign="center" style={{height: 32 * unitY, justifyContent: 'space-between'}}>
        <Button
          type="PRIMARY"
          size="NEW_LARGE"
          PRIMARY={{subType: 'REJECT'}}
          isEnabled
          text={AppTranslations.get('NEW_USER_REGISTER')}
          onPress={newUserRegister}
        />
        <Button
          type="PRIMARY"
          size="NEW_LARGE"
          PRIMARY={{subType: 'ACCEPT'}}
          isEnabled
          text={AppTranslations.get('OLD_USER_LOGIN')}
          onPress={oldUserLogin}
        />
      </FlexBox>
    </WhitePageFrame>
  );
});
