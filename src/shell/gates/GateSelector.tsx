import {type FunctionComponent, useEffect} from 'react';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {withLiteObserver} from '../../ui/theme/observers';
import {type Gate, getCurrentGate} from './currentGate';
import {LostConnectionScreen} from './LostConnectionScreen';
import {UnderMaintenanceScreen} from './UnderMaintenanceScreen';
import {UpdateRequiredScreen} from './UpdateRequiredScreen';
import {WrongDateAndTimeScreen} from './WrongDateAndTimeScreen';

const screens: Record<Gate, FunctionComponent> = {
  UPDATE: UpdateRequiredScreen,
  MAINTENANCE: UnderMaintenanceScreen,
  CONNECTION: LostConnectionScreen,
  DATE: WrongDateAndTimeScreen,
};

export const GateSelector = withLiteObserver(function GateSelector() {
  useEffect(() => getKeyBoardStore().hideKeyboard(), []);
  const gate = getCurrentGate();
  if (!gate) return null;
  const Screen = screens[gate];
  return <Screen />;
});
