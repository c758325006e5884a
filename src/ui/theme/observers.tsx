import {observer} from 'mobx-react-lite';
import {type ComponentType, createContext, type FunctionComponent, type ReactNode, useContext} from 'react';
import type {ThemeData} from './ThemeData';
import {getTheme} from './Vt7Theme';

const ThemeContext = createContext<ThemeData | undefined>(undefined);

/** For what is drawn outside the provider. */
let defaultTheme: ThemeData | undefined;
const getDefaultTheme = () => (defaultTheme ??= getTheme().getThemeData);

export const ThemeProvider = ({children, themeValue}: {children: ReactNode; themeValue: ThemeData}) => (
  <ThemeContext.Provider value={themeValue}>{children}</ThemeContext.Provider>
);

type Themed<Props> = Props & {theme: ThemeData};

// Declared functions exist before the imports above have run: a component that loads in the middle of those may call them.

function nameOf(component: {displayName?: string; name?: string}) {
  return component.displayName || component.name || 'Component';
}

/** Redraws when a store value changes that the last drawing read. */
export function withLiteObserver<Props extends object = object>(component: FunctionComponent<Props>): FunctionComponent<Props> {
  return observer(component);
}

/** Hands over the current theme as `theme`. */
export function withTheme<Props extends object = object>(component: ComponentType<Themed<Props>>): FunctionComponent<Props> {
  const Component = component as ComponentType<object>;
  function WithTheme(props: Props) {
    const theme = useContext(ThemeContext) ?? getDefaultTheme();
    return <Component {...props} theme={theme} />;
  }
  WithTheme.displayName = `WithTheme(${nameOf(component)})`;
  return WithTheme;
}

export function withLiteObserverAndTheme<Props extends object = object>(
  component: FunctionComponent<Themed<Props>>,
): FunctionComponent<Props> {
  return withTheme<Props>(observer(component) as ComponentType<Themed<Props>>);
}
