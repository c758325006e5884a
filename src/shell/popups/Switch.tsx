import {createContext, type ReactNode, useContext} from 'react';

const SwitchValue = createContext('');

/** Of the cases inside, the one for the value is drawn. */
export const Switch = ({value, children}: {value: string; children: ReactNode}) => (
  <SwitchValue.Provider value={value}>{children}</SwitchValue.Provider>
);

export const Case = ({when, children}: {when: string; children: ReactNode}) => (useContext(SwitchValue) === when ? children : null);
