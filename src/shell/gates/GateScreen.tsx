import {useState} from 'react';
import {soon} from '../../core/soon';
import {Button} from '../../ui/buttons/Button';
import type {IconName} from '../../ui/icons/Icon';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {GateButtonArea, GateContent, GateFrame, GateGap, GateMessage, GatePicture, GateTitle, GateTopSpace} from './gateParts';

const LONGEST_PRESS = 10_000;

type Props = {
  picture: IconName;
  title: string;
  message: string;
  buttonText: string;
  /** The button is deaf until it has ended, but no longer than a silent server is worth. */
  onPress?: () => unknown;
  isButtonHigher?: boolean;
};

/** Says why the application can't be used now, over everything else. */
export const GateScreen = withLiteObserverAndTheme<Props>(function GateScreen({
  theme,
  picture,
  title,
  message,
  buttonText,
  onPress,
  isButtonHigher = false,
}) {
  const [isBusy, setIsBusy] = useState(false);
  const press = async () => {
    setIsBusy(true);
    try {
      await soon(onPress?.(), undefined, LONGEST_PRESS);
    } catch (error) {
      if (__DEV__) console.warn('gate', error);
    }
    setIsBusy(false);
  };
  const {unitY} = theme;
  return (
    <GateFrame>
      <GateTopSpace />
      <GateContent>
        <GatePicture name={picture} />
        <Spacer top={13 * unitY} />
        <GateTitle text={title} />
        <Spacer top={7 * unitY} />
        <GateMessage text={message} />
        <Spacer top={9 * unitY} />
        <GateGap />
        <Spacer top={7 * unitY} />
      </GateContent>
      {!isButtonHigher && <GateGap />}
      <GateButtonArea>
        <Button type="SECONDARY" size="NEW_LARGE" isEnabled isLoading={isBusy} text={buttonText} onPress={press} />
      </GateButtonArea>
    </GateFrame>
  );
});
