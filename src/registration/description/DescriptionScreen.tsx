import {AppTranslations} from '../../i18n/AppTranslations';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {DescriptionEditor} from './DescriptionEditor';
import {getDescriptionStore} from './DescriptionStore';

const DescriptionSendButton = withLiteObserver(function DescriptionSendButton() {
  const {isButtonDescriptionEnabled, isLoading, submitDescription} = getDescriptionStore();
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'ACCEPT'}}
      size="NEW_LARGE"
      isEnabled={isButtonDescriptionEnabled}
      isLoading={isLoading}
      text={AppTranslations.get('SEND')}
      onPress={submitDescription}
    />
  );
});

/** A member writes one of the two texts of the profile. */
export const DescriptionScreen = withLiteObserverAndTheme(function DescriptionScreen({theme}) {
  const {unitX, unitY} = theme;
  const isOwnText = getPersonalStore().chosenDescription === 'MY_DESCRIPTION';
  return (
    <WhitePageFrame>
      <PageHeader title={isOwnText ? 'UPDATE_DESCRIPTION' : 'TITLE_UPDATE_PEER_DESCRIPTION'} />
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 152 * unitY}}>
        <Spacer top={4.4 * unitY} />
        <DescriptionEditor />
      </FlexBox>
      <AnimatedBox type="NONE" duration={1} iterations={1} avoidKeyboard style={{width: 108 * unitX, alignItems: 'center'}}>
        <DescriptionSendButton />
      </AnimatedBox>
    </WhitePageFrame>
  );
});
